/** What events can say on every page that the server describes. */
const PAGE_FIELDS = [
  'url',
  'utmId',
  'utmCampaign',
  'utmSource',
  'utmMedium',
  'funnelId',
  'funnelSource',
  'widgetId',
  'widgetType',
  'widgetTagging',
  'widgetPosition',
  'parentWidgetId',
  'destination',
  'result',
  'entryPoint',
  'trackingName',
];

/**
 * What an event of such a page says under these names, and under those that only this kind of page has. Nothing
 * else is sent: the server can write anything into an event.
 */
export const pickPageFields = (event: object, ...ownNames: string[]): Record<string, unknown> => {
  const names = [...PAGE_FIELDS, ...ownNames];
  return Object.fromEntries(Object.entries(event).filter(([name]) => names.includes(name)));
};
