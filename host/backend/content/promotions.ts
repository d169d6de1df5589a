import { dayFromToday } from '@host/sample';

/** A promotion that the backend knows. */
export interface Promotion {
  id: string;
  title: string;
  /** The product that it is for. */
  product: string;
  /** Where it counts, for the categories that are divided by it. */
  region: 'domestic' | 'international';
  imageUrl: string;
  startTime?: string;
  endTime?: string;
  minTransaction: { value: number; currency: string } | null;
  urlPath: string;
}

/** Id, title, product, region, picture, days from today to start and end, smallest purchase in thousands. */
type Row = [
  id: string,
  title: string,
  product: string,
  region: Promotion['region'],
  picture: string,
  days: [start: number, end: number] | null,
  minimum: number | null,
];

const rows: Row[] = [
  ['year-end', 'Year-End Sale', 'hotel', 'domestic', 'beach', [-12, 1], 500],
  ['summer-deal', 'Summer Deals by the Sea', 'hotel', 'domestic', 'bay', null, 0],
  ['early-bird', 'Early Birds Fly for Less', 'flight', 'international', 'fuji', [2, 40], 1250],
  ['weekend-temples', 'A Weekend among Temples', 'hotel', 'domestic', 'temple', [-3, 24], 750],
  [
    'lantern-nights',
    'Lantern Nights in Hoi An',
    'experience',
    'international',
    'lanterns',
    [-20, 9],
    null,
  ],
  ['volcano-hike', 'Sunrise on the Volcano', 'experience', 'domestic', 'volcano', [-1, 60], 300],
  ['city-break', 'City Breaks under a Million', 'flight', 'domestic', 'city', [-8, 3], 0],
  ['terraces', 'Stay near the Rice Terraces', 'hotel', 'domestic', 'terraces', [-30, 180], 450],
  ['airport-ride', 'Ride to the Airport', 'airport-transfer', 'domestic', 'city', [-5, 15], 100],
  ['rail-pass', 'Rail Passes for Two', 'train', 'international', 'fuji', [1, 30], 900],
  ['guided-walks', 'Walks with a Guide', 'experience', 'international', 'guide', [-2, 12], null],
];

const cities = ['Bandung', 'Bali', 'Lombok', 'Medan', 'Surabaya', 'Yogyakarta', 'Makassar', 'Solo'];
const pictures = ['city', 'beach', 'bay', 'volcano', 'terraces', 'temple', 'lanterns'];

/** Fares enough for three pages of a list. */
const fares = Array.from({ length: 29 }, (_, place): Row => {
  const city = cities[place % cities.length];
  const days = 7 + Math.floor(place / cities.length) * 7;
  return [
    `fly-to-${city.toLowerCase()}-${days}`,
    `Fly to ${city} within ${days} Days`,
    'flight',
    place % 3 === 2 ? 'international' : 'domestic',
    pictures[place % pictures.length],
    [-days, days],
    200 + 50 * place,
  ];
});

const midnight = (days: number) => `${dayFromToday(days)}T00:00:00`;

/** All promotions of today. */
export const listPromotions = (): Promotion[] =>
  [...rows, ...fares].map(([id, title, product, region, picture, days, minimum]) => ({
    id,
    title,
    product,
    region,
    imageUrl: `/host/pictures/${picture}.jpg`,
    ...(days && { startTime: midnight(days[0]), endTime: midnight(days[1]) }),
    minTransaction: minimum === null ? null : { value: minimum * 1000, currency: 'IDR' },
    urlPath: `/promo/${id}`,
  }));

/** The promotions that a text names by their title or their product. */
export function findPromotions(text: string): Promotion[] {
  const wanted = text.trim().toLowerCase();
  return listPromotions().filter(({ title, product }) =>
    `${title} ${product}`.toLowerCase().includes(wanted),
  );
}
