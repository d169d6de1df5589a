/*
 * Puts the sections of a sale in their order and gives the longer item lists of those that can
 * grow. Both functions draw on the same builders, so the items that come with a section turn up
 * again under the same ids in its full list. The weekend grid picks extras by place, one set for
 * each of its four hotels: the first two keep their text inside the picture, the last two have it
 * outside. Countdowns start at the call, so asking again for the sections sets them back to their
 * full length.
 */
import type {
  MerchandisingSection,
  MerchandisingSectionItem,
} from '@/merchandising/MerchandisingSection';
import { banners } from './banners';
import { films, islandHotels, islands, products } from './carousels';
import { cities, hotelsIn } from './cities';
import { coupons } from './coupons';
import { answers, flights, topPlaces } from './lists';
import { hotelItem, hotels, inSeconds, picture } from './offers';

/** The sections of a sale, one at least for each widget. */
export const saleSections = (): MerchandisingSection[] => [
  banners(),
  {
    sectionId: 'sale-title',
    sectionName: 'Sale title',
    title: 'Year-End Sale',
    titleContext: 'Until Sunday',
    subtitle: 'Hotels, flights and more',
    link: 'quorvanta://promotion/year-end',
    iconTitle: picture('badge.png'),
    style: { type: 'TITLE' },
  },
  {
    sectionId: 'weekend',
    sectionName: 'Weekend',
    title: 'A Weekend Away',
    subtitle: 'Two nights, breakfast included',
    countdown: { endTimestamp: inSeconds(51 * 3600 + 245) },
    style: { type: 'GRID', properties: { ratio: '4:3', columns: 2 } },
    items: hotels(4).map((hotel, place) =>
      hotelItem(hotel, {
        attributes: [
          { cornerLabelText: 'Save 30%', ribbonText: 'Only 2 left' },
          { progressBar: { value: 70, label: '70% sold' } },
          { countdownTimestamp: inSeconds(40), countdownSubtitle: 'Ends in' },
          {
            action: {
              actionData: {
                action: 'SAVED_ITEM',
                spec: { inventoryType: 'HOTEL', inventoryId: hotel.id },
              },
            },
          },
        ][place],
        style: {
          properties: {
            textPlacement: place > 1 ? 'OUTSIDE' : 'INSIDE',
            overlay: true,
            progressBarStyle: { progressBgColor: '#FFFFFF66', completedBgColor: '#FF5E1F' },
          },
        },
      }),
    ),
    tailButton: { text: 'See All Hotels', link: 'quorvanta://hotel' },
  },
  coupons(),
  cities(),
  // These screens don't know such a section.
  { sectionId: 'story-ring', title: 'Stories', style: { type: 'STORY_RING' } },
  islands(),
  films(),
  products(),
  topPlaces(),
  flights(),
  answers(),
  {
    sectionId: 'stories',
    sectionName: 'Stories',
    title: 'Before You Go',
    style: { type: 'ARTICLE_LIST' },
    items: [
      {
        id: 'rice-terraces',
        link: 'quorvanta://explore/article/rice-terraces',
        attributes: {
          title: 'Where the rice terraces of Bali are still quiet',
          image: picture('terraces.jpg'),
          authorImage: picture('guide.jpg'),
          authorName: 'Ayu Lestari',
          bottomText: '4 min read',
          showBookmark: true,
          showShare: true,
        },
      },
      {
        id: 'bromo',
        link: 'quorvanta://explore/article/bromo',
        attributes: {
          title: 'Sunrise at Mount Bromo without the crowd',
          image: picture('volcano.jpg'),
          authorName: 'Bagas Pratama',
          bottomText: '7 min read',
          showShare: true,
        },
      },
    ],
    tailButton: { text: 'All Stories', link: 'quorvanta://explore' },
  },
];

/** All items that a section can be asked for under a filter. */
export function furtherItems(sectionId: string, filter: string | null): MerchandisingSectionItem[] {
  // The filter is a city's key: "tokyo" gives four hotels, "jakarta" an empty list. Without a
  // filter the cities fall through to the last line.
  if (sectionId === 'cities' && filter) return hotelsIn(filter);
  // All ten at once, whatever the filter says, and with the four that the section already holds.
  // Cutting them into portions is left to the caller.
  if (sectionId === 'islands') return islandHotels();
  // Any other section has nothing to add, and an empty list spares the caller a special case.
  return [];
}
