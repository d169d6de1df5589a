import type { AutoSubType, InsuranceProductType } from './insuranceConstants';

export {
  CRITEO_PARTNER_ID,
  FB_PARTNER_ID,
  GOOGLE_PARTNER_ID,
  PAGE_TOKEN,
} from './attributionSettings';

export const CONTENT_TYPE = '["product", "insurance"]';

/** What the attribution partners call each product. */
export const PRODUCT_TYPE = {
  FLIGHT: 'Flight',
  PROPERTY: 'Home',
  FLIGHT_DELAY: 'FlightDelay',
  LIFE: 'Life',
  TERM_LIFE: 'Term Life',
  HEALTH: 'Health',
  AUTO: { CAR: 'Car-Zidov', MOTORCYCLE: 'Motor-Zidov' },
} as const satisfies Partial<Record<InsuranceProductType, string | Record<AutoSubType, string>>>;
