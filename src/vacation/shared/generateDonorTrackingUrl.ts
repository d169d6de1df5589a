import { appendQueryString, qsToObject } from '@/shared/links/queryStringUtil';
import { VacationTrackingHandler } from './VacationTrackingHandler';

/** How each product wants to be told where its visitor came from; any other link takes the last row. */
const donorFields: readonly [
  product: string,
  toFields: (source: string) => Record<string, string>,
][] = [
  ['quorvanta://hotel', (source) => ({ contexts: JSON.stringify({ sourceHotelSearch: source }) })],
  ['quorvanta://airport-transport', (source) => ({ productType: source })],
  ['quorvanta://culinary', (source) => ({ eventTrigger: source })],
  ['quorvanta://vehicle-rental', (source) => ({ eventTrigger: source })],
  ['', (source) => ({ funnelSource: source })],
];

/** The link with the visit from which it is opened, so that a booking can be put down to vacation. */
export function generateDonorTrackingUrl(url: string): string {
  const isOfMerchandising =
    url.includes('quorvanta://experience') && qsToObject(url).funnel_source === 'Merchandising';
  if (isOfMerchandising) return url;

  const { visitId } = VacationTrackingHandler;
  const [, toFields] = donorFields.find(([product]) => url.includes(product)) ?? [];
  return appendQueryString(url, {
    funnel_source: 'VACATION',
    funnel_id: visitId,
    ...toFields?.(['VACATION', visitId].filter(Boolean).join('.')),
  });
}
