import { host } from './host';

/** What a page has reported: the category of each event, and what it was about. */
export const eventsOf = (page: string) =>
  host.events
    .map((event) => ('properties' in event ? event.properties : {}))
    .filter(({ pageName }) => pageName === page)
    .map(({ actionCategory, actionLabel }) => [
      actionCategory,
      actionLabel && JSON.parse(String(actionLabel)),
    ]);
