import { appResources } from '@/kits/znk/theme/appResources';
import type { TextKey } from '@/localisation/i18nFacade';

interface NearbyTypeLook {
  /** A sign for the type, on a grid of 24. */
  glyph: string;
  accentColor: string;
  linkText: TextKey;
  priceText: TextKey;
}

const { color } = appResources;

/** What the map and its card make of a place's type. The backend may send others. */
export const nearbyTypes: Record<string, NearbyTypeLook | undefined> = {
  EXPERIENCE: {
    glyph: 'M3 9V6h18v3a3 3 0 0 0 0 6v3H3v-3a3 3 0 0 0 0-6zM14 6v12',
    accentColor: color.brandCoralReef,
    linkText: 'vacation_landmark_map_see_product_EXPERIENCE',
    priceText: 'vacation_landmark_map_ticket_price_EXPERIENCE',
  },
  HOTEL: {
    glyph:
      'M3 19V6M3 16h18v3M21 16v-2a3 3 0 0 0-3-3h-7v5M7 12.5a1.5 1.5 0 1 0 0-3 1.5 1.5 0 0 0 0 3z',
    accentColor: color.brandGoodNight,
    linkText: 'vacation_landmark_map_see_product_HOTEL',
    priceText: 'vacation_landmark_map_ticket_price_HOTEL',
  },
  LANDMARK: {
    glyph: 'M4 9l8-5 8 5zM6 9v8M10 9v8M14 9v8M18 9v8M4 20h16',
    accentColor: color.brandKarvelBlue,
    linkText: 'vacation_landmark_map_see_product_LANDMARK',
    priceText: 'vacation_landmark_map_ticket_price_LANDMARK',
  },
};
