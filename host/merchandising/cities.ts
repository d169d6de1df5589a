/*
 * Builds a grid of hotels with a filter for each city. A filter's value is also the key under
 * which `hotelsIn` finds names and a picture, so the items of another city can be made later from
 * the value alone.
 */
import type {
  MerchandisingSection,
  MerchandisingSectionItem,
} from '@/merchandising/MerchandisingSection';
import { hotelItem, hotels, picture } from './offers';

const cityPictures: Record<string, string> = {
  bali: 'terraces.jpg',
  tokyo: 'fuji.jpg',
  jakarta: 'city.jpg',
};

/**
 * Jakarta has a filter and a picture but no names here, so `hotelsIn` gives an empty list for it.
 */
const hotelsOf: Record<string, string[]> = {
  bali: [
    'Padma Terrace Ubud',
    'Seminyak Palm Court',
    'Sanur Sunrise Resort',
    'Uluwatu Cliff House',
  ],
  tokyo: ['Shinjuku Garden Inn', 'Asakusa Riverside', 'Ueno Park Hotel', 'Shibuya Sky Rooms'],
};

/**
 * The first hotel of `offers` only fills what remains, such as the price; id, name, city and photo
 * are written over it. "tokyo" gives tokyo-1 to tokyo-4.
 */
export const hotelsIn = (city: string): MerchandisingSectionItem[] =>
  (hotelsOf[city] ?? []).map((hotel, place) =>
    hotelItem(
      {
        ...hotels(1)[0],
        id: `${city}-${place + 1}`,
        hotel,
        city,
        photo: picture(cityPictures[city]),
      },
      {
        filter: [city],
        attributes: { subtitle: 'From Rp 640.000' },
        style: { properties: { textPlacement: 'OUTSIDE' } },
      },
    ),
  );

/** Hotels by city, of which only the first one's come with the page. There are none in the last. */
export const cities = (): MerchandisingSection => ({
  sectionId: 'cities',
  sectionName: 'Hotels by city',
  title: 'Hotels by City',
  link: 'quorvanta://hotel',
  style: { type: 'GRID', properties: { ratio: '16:9', columns: '2' } },
  filters: [
    { value: 'bali', label: 'Bali' },
    {
      value: 'tokyo',
      label: 'Tokyo',
      tailButton: { text: 'All Hotels in Tokyo', link: 'quorvanta://hotel/tokyo' },
    },
    { value: 'jakarta', label: 'Jakarta' },
  ],
  items: hotelsIn('bali'),
  tailButton: { text: 'All Hotels', link: 'quorvanta://hotel' },
});
