import type { MerchandisingSection } from '@/merchandising/MerchandisingSection';
import { inSeconds, picture } from './offers';

/** Pictures as wide as the page: a sale that ends, a film, an article. */
export const banners = (): MerchandisingSection => ({
  sectionId: 'sale-banner',
  sectionName: 'Sale banner',
  style: { type: 'FULL_BANNER', properties: { ratio: '2:1' } },
  items: [
    {
      id: 'flash-sale',
      type: 'BANNER',
      link: 'quorvanta://promotion/flash-sale',
      attributes: {
        title: 'Flash Sale: up to 60% off',
        description: 'Mountain lodges in East Java',
        backgroundImage: picture('volcano.jpg'),
        ctaText: 'See Hotels',
        countdownTimestamp: inSeconds(45),
        countdownLabel: ['Hours', 'Mins', 'Secs'],
      },
      style: { properties: { textAlignment: 'LEFT' } },
    },
    {
      id: 'temple-film',
      type: 'BANNER',
      link: 'https://youtu.be/temple',
      linkType: 'VIDEO',
      attributes: {
        backgroundImage: picture('temple.jpg'),
        descriptionObject: { title: 'Borobudur at dawn', firstLine: 'A film of two minutes' },
        action: {
          actionData: {
            action: 'SAVED_ITEM',
            spec: { inventoryType: 'EXPERIENCE', inventoryId: 'temple-film' },
          },
        },
      },
      style: { properties: { verticalAlignment: 'BOTTOM', textAlignment: 'LEFT' } },
    },
    {
      id: 'members',
      type: 'BANNER',
      link: 'quorvanta://promotion/members',
      attributes: {
        title: 'Members fly first',
        description: 'Sales open a day earlier for you',
        backgroundImage: picture('city.jpg'),
        ctaText: 'Join Now',
      },
      style: {
        properties: {
          textAlignment: 'LEFT',
          verticalAlignment: 'BOTTOM',
          ctaType: 'CHEVRON',
        },
      },
    },
  ],
});
