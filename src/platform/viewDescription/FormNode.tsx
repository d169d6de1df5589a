import {
  createContext,
  use,
  useCallback,
  useEffect,
  useLayoutEffect,
  useMemo,
  useRef,
  useState,
} from 'react';
import { isRecord } from '../isRecord';
import type { Description } from './DescriptionContext';
import type { DescribedForm, FieldValues, NodeComponent, ViewDescriptionNode } from './types';

interface EnclosingForm {
  path: string;
  prefill: unknown;
}

export const EnclosingFormContext = createContext<EnclosingForm | null>(null);

export interface BoundNodeProps {
  component: NodeComponent;
  node: ViewDescriptionNode;
  properties: Record<string, unknown>;
  description: Description;
}

/** Draws the component of a form, and makes the form known to the whole description for as long as it is drawn. */
export function FormNode({ component: Component, node, properties, description }: BoundNodeProps) {
  const { registry, ofForms, setting } = description;
  const enclosing = use(EnclosingFormContext);
  const id = String(properties.id ?? '');
  const path = enclosing ? `${enclosing.path}/${id}` : id;
  const prefills = enclosing ? enclosing.prefill : ofForms.prefill;
  const prefill = isRecord(prefills) && Object.hasOwn(prefills, id) ? prefills[id] : undefined;

  // A form that comes back, or that a tray or a tab draws elsewhere, goes on with what was entered before.
  const [earlierForm] = useState(() => (id ? registry.earlierForms.get(path) : undefined));

  const isInner = enclosing !== null;
  const form = useRef<DescribedForm>(undefined);
  const [place] = useState(() => ({}));
  const registerForm = useCallback(
    (given: DescribedForm) => {
      form.current = given;
      registry.forms.set(place, { id, form: given, isInner });
      registry.earlierForms.set(path, given);
    },
    [registry, place, path, id, isInner],
  );
  useLayoutEffect(() => {
    if (form.current) registerForm(form.current);
    return () => {
      registry.forms.delete(place);
    };
  }, [registry, place, registerForm]);
  useEffect(() => registry.claimId(node, enclosing?.path ?? ''), [registry, node, enclosing?.path]);

  const reportChange = useCallback(
    (values: Record<string, FieldValues>) => setting('onChange')?.(values),
    [setting],
  );
  return (
    <EnclosingFormContext value={useMemo(() => ({ path, prefill }), [path, prefill])}>
      <Component
        {...properties}
        earlierForm={earlierForm}
        prefill={prefill}
        autofill={ofForms.autofill}
        registerForm={registerForm}
        // The values of an inner form are reported with those of the form around it.
        onChange={isInner ? undefined : reportChange}
      />
    </EnclosingFormContext>
  );
}
