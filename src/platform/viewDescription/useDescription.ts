/*
 * Merges a description's properties with those of the description around it, in two ways. What
 * goes into `shared` and `ofForms` is merged on each render, and a changed member there gives a
 * new result. `setting` looks a property up only when it is called, so callbacks such as `onTrack`
 * stay out of that comparison. A nested description uses the outer registry, so both find the same
 * scroll targets.
 */
import { use, useMemo, useRef, useState } from 'react';
import { useLatest } from '../useLatest';
import { createRegistry } from './createRegistry';
import { type Description, DescriptionContext } from './DescriptionContext';
import { scrollToTarget } from './scrollToTarget';
import type { ScrollTarget, ViewDescriptionProps } from './types';

/**
 * What the nodes of a description share: its own properties over those of the description around it. It stays the
 * same while the properties do, however often the page is drawn.
 */
export function useDescription(props: ViewDescriptionProps): Description {
  const { data, onTrack, onInteraction, onChange, createRules, prefill, autofill, ...own } = props;
  const outer = use(DescriptionContext);
  const latest = useLatest(props);
  const [registry] = useState(() => outer?.registry ?? createRegistry());

  const operations = useMemo(() => {
    // Undefined passes the question outward, while null is an answer: with `onTrack` null here and
    // a callback around it, the result is null.
    const setting: Description['setting'] = (name) => {
      const value = latest.current[name];
      return value === undefined ? outer?.setting(name) : value;
    };
    const scrollTo: Description['scrollTo'] = (id) => () =>
      scrollToTarget(registry.targets.get(id), setting('scrollRef'), setting('offset'));
    const registerScrollableComponent = (id: string) => (target: ScrollTarget) => {
      registry.targets.set(id, target);
    };
    return { setting, scrollTo, registerScrollableComponent };
  }, [latest, outer, registry]);

  const { setting, ...ofComponents } = operations;
  // Later spreads win, so gaps are dropped first: an `offset` of undefined would else hide an
  // outer 10.
  const shared = useUnchanged({
    componentByName: {},
    ...outer?.shared,
    ...withoutGaps(own),
    ...ofComponents,
  });
  const ofForms = useUnchanged({ ...outer?.ofForms, ...withoutGaps({ prefill, autofill }) });

  return useMemo(
    () => ({
      shared,
      ofForms,
      setting,
      scrollTo: ofComponents.scrollTo,
      registry,
      lineage: [...(outer?.lineage ?? []), data],
      isHidden: outer?.isHidden ?? false,
    }),
    [shared, ofForms, setting, ofComponents.scrollTo, registry, outer, data],
  );
}

const withoutGaps = <Settings extends object>(settings: Settings) =>
  Object.fromEntries(
    Object.entries(settings).filter(([, value]) => value !== undefined),
  ) as Settings;

/** The record of an earlier drawing, for as long as a new one has the same members. */
function useUnchanged<Settings extends Record<string, unknown>>(settings: Settings): Settings {
  const kept = useRef(settings);
  const names = Object.keys(settings);
  // The count catches a member that has gone, since the names left would all still match. Members
  // are compared by identity, so an object written inline counts as new.
  const isSame =
    names.length === Object.keys(kept.current).length &&
    names.every((name) => Object.is(settings[name], kept.current[name]));
  if (!isSame) kept.current = settings;
  return kept.current;
}
