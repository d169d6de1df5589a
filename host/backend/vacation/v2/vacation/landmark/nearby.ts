/*
 * Answers with what lies near a point on the map, one kind of product at a time. The rows of each
 * kind are prepared when the module loads, without a position. A request picks its rows by
 * productId, places them around the centre it names and gets one page of them. The same rows
 * therefore turn up around any centre, with the same distances.
 */
import { landmarks } from '@host/backend/vacation/places';
import { pageOf, sample } from '@host/sample';
import type { OpeningHours } from '@/shared/dates/openingHours';
import type { NearbyAnswer, NearbyFilter, NearbyItem } from '@/vacation/map/nearbyRequests';

/**
 * What a row lacks here is what placeAround adds for each request.
 */
type Row = Omit<NearbyItem, 'id' | 'geoLocation' | 'distance'>;

const picture = (name: string) => `/host/pictures/${name}.jpg`;

const WEEK = ['SUNDAY', 'MONDAY', 'TUESDAY', 'WEDNESDAY', 'THURSDAY', 'FRIDAY', 'SATURDAY'];

/**
 * Gives each day of the week the same hours. Without a time zone the field is undefined, as it is
 * for the sights.
 */
const daily = (openTime: string, closeTime: string, timeZone?: string): OpeningHours[] =>
  WEEK.map((openDay) => ({ openDay, openTime, closeTime, timeZone }));

const FIRST_NAMES = ['Sari', 'Nirwana', 'The Quiet', 'Kayu', 'Padma'];
const LAST_NAMES = ['Beach Resort', 'Garden Suites', 'Guest House', 'Villas and Spa', 'Inn'];

/**
 * Pairs five last names with five first names, which makes 25 hotels. The row is the last name and
 * the column the first.
 */
const hotels = LAST_NAMES.flatMap((last, row) =>
  FIRST_NAMES.map((first, column): Row => {
    // Runs from 2 to 5 stars, shifting by one with each row so that neighbours differ.
    const stars = 2 + ((row + column) % 4);
    // Row 1 and column 2 make "The Quiet Garden Suites": link 3007, 5 stars, a rating of 7.1 + 7 *
    // 0.3 = "9.2", 37 * 2 * 4 = 296 reviews and a price of "1425000.0". The picture depends on the
    // column alone. Ratings of hotels with guests stay between 7.1 and 9.5.
    return {
      name: `${first} ${last}`,
      type: 'HOTEL',
      category: last.includes('Villas') ? 'Villa' : 'Hotel',
      image: picture(['beach', 'terraces', 'city', 'lanterns', 'bay'][column]),
      hotelStar: `${stars}`,
      deeplinkUrl: `quorvanta://hotel/detail/${3000 + row * 5 + column}`,
      // The newest have no guests yet.
      rating: row === 4 ? '0.0' : (7.1 + ((row * 5 + column) % 9) * 0.3).toFixed(1),
      reviewCount: row === 4 ? 0 : 37 * (row + 1) * (column + 2),
      price: { value: `${stars * 285000}.0`, currency: 'IDR' },
    };
  }),
);

/**
 * The bar closes at 02:00, earlier on the clock than it opens, so its hours run past midnight. The
 * market has neither rating nor reviews, a price of zero and a type other than the EXPERIENCE it
 * is listed under.
 */
const experiences: Row[] = [
  {
    name: 'Sundown Bar on the Cliff',
    type: 'EXPERIENCE',
    category: 'Bar',
    image: picture('lanterns'),
    deeplinkUrl: 'quorvanta://experience/detail/7001',
    rating: '8.7',
    reviewCount: 412,
    openingHours: daily('17:00', '02:00', '+08:00'),
    price: { value: '95000.0', currency: 'IDR' },
  },
  {
    name: 'Surfing for Beginners, with Board and Teacher',
    type: 'EXPERIENCE',
    category: 'Sport',
    image: picture('beach'),
    deeplinkUrl: 'quorvanta://experience/detail/7002',
    rating: '9.2',
    reviewCount: 1280,
    openingHours: daily('08:00', '17:00', '+08:00'),
    price: { value: '350000.0', currency: 'IDR' },
  },
  {
    name: 'Night Market',
    // A type that came later than the screens.
    type: 'CULINARY',
    category: 'Food',
    image: picture('lanterns'),
    deeplinkUrl: 'quorvanta://culinary/detail/7003',
    openingHours: daily('00:00', '23:59', '+08:00'),
    price: { value: '0.0', currency: 'IDR' },
  },
];

/**
 * Sights have no price, rating or category, so a reader has to do without these.
 */
const sights = landmarks.map(
  ({ landmarkId, name, images }): Row => ({
    name,
    type: 'LANDMARK',
    image: images[0],
    deeplinkUrl: `quorvanta://destination/landmark/${encodeURIComponent(name)}/${landmarkId}`,
    openingHours: daily('07:00', '19:00'),
  }),
);

/**
 * The keys are the product ids of a request. The undefined in the type makes the compiler insist
 * on handling an id that has no rows.
 */
const rows: Record<string, Row[] | undefined> = {
  HOTEL: hotels,
  EXPERIENCE: experiences,
  LANDMARK: sights,
};

/** They lie around the centre in a spiral, the nearest first. */
function placeAround({ geoLocation }: NearbyFilter, row: Row, index: number): NearbyItem {
  // In radians. Each step turns well over a third of a circle, so neighbours in the list land on
  // different sides of the centre.
  const angle = index * 2.4;
  // In degrees, as it is added to latitude and longitude: 0.002 for the first row and 0.008 for
  // the eleventh.
  const radius = 0.002 + index * 0.0006;
  // The type and the position in the full list make the id, such as "HOTEL-1". The distance grows
  // with the radius: 0.002 * 111 gives "0.2", and 0.008 * 111 gives "0.9".
  return {
    ...row,
    id: `${row.type}-${index + 1}`,
    geoLocation: {
      lat: `${(Number(geoLocation.lat) + radius * Math.sin(angle)).toFixed(6)}`,
      lon: `${(Number(geoLocation.lon) + radius * Math.cos(angle)).toFixed(6)}`,
    },
    distance: (radius * 111).toFixed(1),
  };
}

/**
 * All rows are placed before the page is cut, so ids and distances do not depend on the page size.
 * An unknown product id gives no items and a total of 0.
 */
export default sample<{ data: NearbyFilter; answer: NearbyAnswer }>(({ data }) => {
  const places = (rows[`${data.productId}`] ?? []).map((row, index) =>
    placeAround(data, row, index),
  );
  return {
    nearbyItems: pageOf(places, data.currentPage, data.pageSize),
    totalItems: places.length,
  };
});
