/*
 * Builds three list sections: numbered places, answers under topic filters, and flights in cards.
 * The places come from `hotels`, whose fields are renamed for this kind of list, with the city as
 * description and the photo as `image`. Answers and flights are written out below and go through a
 * small helper each, which keeps their items alike in shape and style.
 */
import type { MerchandisingSection } from '@/merchandising/MerchandisingSection';
import { hotels, picture } from './offers';

/** The hotels that most travellers looked at. */
export const topPlaces = (): MerchandisingSection => ({
  sectionId: 'top-places',
  sectionName: 'Top places',
  title: 'This Month’s Favourites',
  link: 'quorvanta://explore/favourites',
  style: { type: 'GROUPED_LIST', properties: { listType: 'list' } },
  items: hotels(7).map(({ id, hotel, city, photo }) => ({
    id,
    type: 'HOTEL',
    link: `quorvanta://hotel/${id}`,
    attributes: { title: hotel, description: city, image: photo },
    style: { properties: { numberColor: '#DF440F' } },
  })),
});

/**
 * `filter` has to equal the value of one of the filters in `answers`, such as "refund", or the
 * item belongs to no topic. It is wrapped in an array because an item may carry several filters.
 */
const answer = (id: string, filter: string, title: string, firstLine: string) => ({
  id,
  filter: [filter],
  link: `quorvanta://help/${id}`,
  attributes: { descriptionObject: { title, firstLine, secondLine: null, thirdLine: null } },
});

/** Short answers, by topic. */
export const answers = (): MerchandisingSection => ({
  sectionId: 'answers',
  sectionName: 'Answers',
  title: 'Good to Know Before You Book',
  iconTitle: picture('badge.png'),
  style: { type: 'CARD_LIST' },
  filters: [
    { value: 'payment', label: 'Payment' },
    {
      value: 'refund',
      label: 'Refund',
      tailButton: { text: 'All About Refunds', link: 'quorvanta://help/refund' },
    },
  ],
  items: [
    answer('instalments', 'payment', 'Pay in three parts', 'Without interest, from Rp 500.000'),
    answer('currency', 'payment', 'Pay in your own currency', 'The rate is that of the day'),
    answer('free-refund', 'refund', 'Free until the day before', 'For hotels with this sign'),
  ],
  tailButton: { text: 'More Answers', link: 'quorvanta://help' },
});

/**
 * The order of the two prices matters: `rightText1` is struck through and small, `rightText2` is
 * large and coloured. "Jakarta to Bali" thus shows Rp 1.100.000 crossed out and Rp 740.000 as the
 * price to pay. Date, class and days left are the same on each card.
 */
const flight = (id: string, title: string, rightText1: string, rightText2: string) => ({
  id,
  merchandisingId: `mch-${id}`,
  link: `quorvanta://flight/${id}`,
  attributes: {
    title,
    caption: 'Direct',
    captionIcon: picture('badge.png'),
    topLine: '2 days left',
    leftText1: '12 Mar',
    leftText2: 'Economy',
    rightText1,
    rightText2,
  },
  style: {
    properties: {
      titleStyle: { variant: 'title3' },
      leftText1Style: { variant: 'tiny', color: '#687176' },
      rightText1Style: { variant: 'tiny', color: '#687176', decoration: 'strike' },
      rightText2Style: { variant: 'title3', color: '#DF440F' },
    },
  },
});

/** Flights with their prices before and now. */
export const flights = (): MerchandisingSection => ({
  sectionId: 'flights',
  sectionName: 'Flights',
  title: 'Flights That Cost Less Today',
  attributes: { highlighted: true },
  style: { type: 'TWO_COLUMN_CARD_LIST', properties: { backgroundImage: picture('city.jpg') } },
  items: [
    flight('cgk-dps', 'Jakarta to Bali', 'Rp 1.100.000', 'Rp 740.000'),
    flight('cgk-sin', 'Jakarta to Singapore', 'Rp 1.450.000', 'Rp 980.000'),
    flight('sub-kul', 'Surabaya to Kuala Lumpur', 'Rp 1.800.000', 'Rp 1.210.000'),
  ],
});
