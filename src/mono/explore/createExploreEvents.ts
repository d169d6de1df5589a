import type { ExploreEvent } from './createExploreTracker';

type EventFields = Record<string, unknown>;

interface EventOptions {
  trackingName: string;
  /** Of the tracker, where its events tell how the posts look. */
  getUiVersion?: () => string;
}

/** Records and lists are sent as JSON. */
const asText = (value: unknown) =>
  typeof value === 'object' && value !== null ? JSON.stringify(value) : value;

const mapFields = (
  fields: EventFields,
  change: (name: string, value: unknown) => [string, unknown],
) => Object.fromEntries(Object.entries(fields).map(([name, value]) => change(name, value)));

/** What is known of a pressed post once more, a field each: "content.contentId". */
const contentFields = ([first]: EventFields[]) =>
  mapFields(
    Object.fromEntries(Object.entries(first ?? {}).filter(([, value]) => value != null)),
    (name, value) => [`content.${name}`, JSON.stringify(value)],
  );

/**
 * Makes the events of a page from their names. Each takes a record of its fields:
 *
 *     HashtagLandingPageTracker.track(hashtagLandingPageEvents.hashtagLPTabClick({ tab, activeTab }));
 */
export function createExploreEvents<Name extends string>(
  { trackingName, getUiVersion }: EventOptions,
  actions: Record<Name, string>,
) {
  const createEvent =
    (eventAction: string) =>
    (fields: EventFields = {}): ExploreEvent => ({
      trackingName,
      ...(getUiVersion && { uiVersion: getUiVersion() }),
      ...mapFields(fields, (name, value) => [name, asText(value)]),
      eventAction,
      ...(eventAction.endsWith('_CONTENT_CLICKED') &&
        contentFields(fields.content as EventFields[])),
    });
  const events = Object.entries<string>(actions).map(([name, action]) => [
    name,
    createEvent(action),
  ]);
  return Object.fromEntries(events) as Record<Name, ReturnType<typeof createEvent>>;
}
