/*
 * Builds carousel sections from a few films and from the hotels that `offers` hands out. Each call
 * makes new objects, so a caller may spread or alter one section without touching another.
 * Products take five hotels from the third place on, hotel-3 to hotel-7, and their ratings climb
 * from 8.4 to 8.8.
 */
import type { MerchandisingSection } from '@/merchandising/MerchandisingSection';
import { hotelItem, hotels, picture } from './offers';

/**
 * One bare file name gives the link, the video and the still picture, so it comes without an
 * ending: "bay" leads to bay.webm and bay.jpg.
 */
const film = (id: string, title: string, file: string) => ({
  id,
  type: 'FILM',
  link: `https://youtu.be/${file}`,
  linkType: 'VIDEO',
  itemDetail: {
    videoUrl: `/host/pictures/${file}.webm`,
    backgroundImage: picture(`${file}.jpg`),
  },
  attributes: { title },
  style: { properties: { overlay: true } },
});

/** Films that play where they stand. */
export const films = (): MerchandisingSection => ({
  sectionId: 'films',
  sectionName: 'Films',
  title: 'See It Move',
  style: { type: 'IMAGE_CAROUSEL', properties: { ratio: '16:9', visibleItems: '1.2' } },
  items: [
    film('temple-film', 'Temples at dawn', 'temple'),
    film('bay-film', 'Ha Long Bay', 'bay'),
    film('city-film', 'Jakarta by night', 'city'),
  ],
});

/** Grows by four hotels at each end, up to `islandHotels`. */
export const islands = (): MerchandisingSection => ({
  sectionId: 'islands',
  sectionName: 'Islands',
  title: 'Islands Nearby',
  subtitle: 'An hour by plane, or less',
  attributes: { indentItem: { image: picture('beach.jpg'), link: 'quorvanta://islands' } },
  style: { type: 'IMAGE_CAROUSEL', properties: { ratio: '4:3', visibleItems: 2.3 } },
  items: islandHotels().slice(0, 4),
  tailButton: { text: 'All Islands', link: 'quorvanta://islands' },
});

/**
 * There are eight places for ten hotels, so the last two repeat Bali and Tokyo, yet as hotel-9 and
 * hotel-10, which keeps the ids apart. `islands` cuts its first four from this same list.
 */
export const islandHotels = () => hotels(10).map((hotel) => hotelItem(hotel));

/** Products with what other travellers think of them. */
export const products = (): MerchandisingSection => ({
  sectionId: 'products',
  sectionName: 'Bestsellers',
  title: 'Booked Most This Week',
  style: { type: 'CTA_CAROUSEL', properties: { visibleItems: '1.7' } },
  items: hotels(5, 2).map((hotel, place) =>
    hotelItem(hotel, {
      attributes: {
        itemRating: 4,
        quorvantaRating: (84 + place) / 10,
        additionalText: hotel.price,
        ctaText: 'Book',
        ...(place === 0 && { cornerLabelText: 'Bestseller' }),
      },
    }),
  ),
  tailButton: { text: 'All Bestsellers', link: 'quorvanta://hotel/bestsellers' },
});
