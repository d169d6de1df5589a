type Query = Record<string, string | undefined>;

/** Under two names each, of which the first counts unless it is empty. */
const sources = {
  funnelSource: 'funnel_source',
  funnelId: 'funnel_id',
  utmId: 'utm_id',
  utmSource: 'utm_source',
  utmMedium: 'utm_medium',
  utmCampaign: 'utm_campaign',
} as const;

type VisitSource = Partial<Record<keyof typeof sources, string>>;

/** Where a traveller came from, as the query of the link tells. Trackers take it as their tracking data. */
export const readVisitSource = (query: Query = {}): VisitSource =>
  Object.fromEntries(
    Object.entries(sources).map(([name, otherName]) => [name, query[name] || query[otherName]]),
  );
