/*
 * Lists the sections for wide web pages, some written here and some spread from the builders that
 * the sale on the phone uses. A spread section keeps its id, title and other fields, but a `style`
 * given after the spread replaces the whole old one, so whatever is still wanted of it has to be
 * repeated. The weekend grid picks extras by place: there are three for four hotels, so the fourth
 * gets undefined and shows none. Countdowns are counted from the moment of the call: 51 * 3600 +
 * 245 seconds are 51 hours, 4 minutes and 5 seconds.
 */
import type { MerchandisingSection } from '@/merchandising/MerchandisingSection';
import { banners } from './banners';
import { islands } from './carousels';
import { cities } from './cities';
import { coupons } from './coupons';
import { flights } from './lists';
import { hotelItem, hotels, inSeconds, picture } from './offers';

/**
 * Reaches the banners through `bannerColors`, which is spread before each banner's own properties.
 * It therefore holds only where a banner names no colour itself, and alignment or `ctaType` from
 * the original item stay as they were.
 */
const white = '#FFFFFF';

/** On pictures that are larger than those of a phone. */
const bannerColors = { titleColor: white, descriptionColor: white, ctaTextColor: white };

/**
 * The id is also the last part of the link, so changing it changes where the story leads. `image`
 * is a bare file name that `picture` turns into an address; the reading time is the same for every
 * story made here.
 */
const story = (id: string, title: string, image: string, authorName: string) => ({
  id,
  link: `https://www.quorvanta.com/explore/${id}`,
  attributes: { title, image: picture(image), bottomText: '4 min read', authorName },
});

/** One section at least for each widget of web pages. */
export const desktopSections = (): MerchandisingSection[] => [
  {
    ...banners(),
    style: { type: 'FULL_BANNER', properties: { ratio: '5:2' } },
    items: banners().items?.map((item) => ({
      ...item,
      style: { properties: { ...bannerColors, ...item.style?.properties } },
    })),
  },
  {
    sectionId: 'sale-title',
    title: 'Year-End Sale',
    titleContext: 'Until Sunday',
    subtitle: 'Hotels, flights and more',
    iconTitle: picture('badge.png'),
    link: 'https://www.quorvanta.com/promotion/year-end',
    linkLabel: 'Details',
    countdown: {
      endTimestamp: inSeconds(51 * 3600 + 245),
      label: 'Ends in',
      boxColor: '#DF440F',
      textColor: '#FFFFFF',
    },
    tailButton: { text: 'All Offers', link: 'https://www.quorvanta.com/promotion' },
    style: { type: 'TITLE' },
  },
  {
    sectionId: 'islands-title',
    title: 'Islands Nearby',
    subtitle: 'An hour by plane, or less',
    countdown: { endTimestamp: inSeconds(3600), style: 'DEFAULT', labelColor: '#FFFFFF' },
    tailButton: {
      text: 'All Islands',
      link: 'https://www.quorvanta.com/islands',
      style: { horizontalAlignment: 'RIGHT', backgroundColor: '#FFFFFF' },
    },
    style: {
      type: 'TITLE',
      titleColor: '#FFFFFF',
      subtitleColor: '#FFFFFF',
      headingHorizontalAlignment: 'CENTER',
      properties: { backgroundImage: picture('bay.jpg') },
    },
  },
  {
    sectionId: 'weekend',
    title: 'A Weekend Away',
    attributes: { highlighted: true },
    style: { type: 'GRID', properties: { ratio: '16:9' } },
    items: hotels(4).map((hotel, place) =>
      hotelItem(hotel, {
        attributes: [
          { ribbonText: 'Only 2 left' },
          { cornerLabelText: 'Save 30%', iconImage: picture('badge.png') },
          { progressBar: { value: 70, label: '70% sold' } },
        ][place],
        style: {
          properties: {
            overlay: true,
            progressBarStyle: { progressBgColor: '#FFFFFF66', completedBgColor: '#FF5E1F' },
          },
        },
      }),
    ),
  },
  { ...cities(), style: { type: 'GRID', properties: { ratio: '16:9', columns: 4 } } },
  {
    ...islands(),
    style: { type: 'IMAGE_CAROUSEL', properties: { ratio: '4:3', visibleItems: 3.5 } },
    items: hotels(6).map((hotel) => hotelItem(hotel)),
  },
  {
    sectionId: 'stories',
    title: 'Before You Go',
    style: { type: 'ARTICLE_LIST' },
    items: [
      story('rice-terraces', 'Where the terraces are quiet', 'terraces.jpg', 'Ayu Lestari'),
      story('bromo', 'Sunrise at Mount Bromo without the crowd', 'volcano.jpg', 'Bagas Pratama'),
      story('lanterns', 'Hoi An by the light of lanterns', 'lanterns.jpg', 'Linh Tran'),
      story('fuji', 'When to see Mount Fuji', 'fuji.jpg', 'Ayu Lestari'),
    ],
  },
  { ...coupons(), style: { type: 'COUPON_CAROUSEL', properties: { visibleItems: 2 } } },
  { ...flights(), style: { type: 'TWO_COLUMN_CARD_LIST' } },
];
