/** The products, as the backend, links and events name them. */
export const PRODUCT_TYPE = {
  /** Travel insurance. */
  FLIGHT: 'FLIGHT',
  HOTEL: 'HOTEL',
  LIFE: 'LIFE',
  /** On the booking page it is a FLIGHT of this sub-type. */
  FLIGHT_DELAY: 'FLIGHT_DELAY',
  AUTO: 'AUTO',
  PROPERTY: 'PROPERTY',
  /** Pays cash for each day in hospital. */
  HEALTH: 'HEALTH',
  HEALTH_VENARO_TEKAL: 'HEALTH_VENARO_TEKAL',
  HEALTH_CANCER: 'HEALTH_CANCER',
  CANCER_VN: 'CANCER_VN',
  TERM_LIFE: 'TERM_LIFE',
  /** Against food poisoning, sold with a meal. */
  EATS: 'EATS',
} as const;

/** Add-on insurance that comes with no booking which would name its product. It has no form of its own. */
export const SPEEDY_PRODUCT_TYPE = {
  WITHOUT_CONTEXT_SPEEDY: 'WITHOUT_CONTEXT_SPEEDY',
  REPURCHASE_SPEEDY: 'REPURCHASE_SPEEDY',
} as const;

export type InsuranceProductType = keyof typeof PRODUCT_TYPE | keyof typeof SPEEDY_PRODUCT_TYPE;

export const FLIGHT_PRODUCT_SUB_TYPE = {
  DOMESTIC: 'DOMESTIC',
  INTERNATIONAL: 'INTERNATIONAL',
  FLIGHT_DELAY: 'FLIGHT_DELAY',
  FLIGHT_SINGLE_TRIP: 'FLIGHT_SINGLE_TRIP',
  FLIGHT_ANNUAL: 'FLIGHT_ANNUAL',
  FLIGHT_VISA: 'FLIGHT_VISA',
} as const;

/** The products that aren't listed have no sub-types. */
export const PRODUCT_SUB_TYPE = {
  FLIGHT: FLIGHT_PRODUCT_SUB_TYPE,
  AUTO: { CAR: 'CAR', MOTORCYCLE: 'MOTORCYCLE' },
  PROPERTY: {
    /** From one date to another. */
    PROPERTY_DAILY: 'PROPERTY_DAILY',
    /** For a year. */
    PROPERTY_PROTECT: 'PROPERTY_PROTECT',
  },
} as const;

/** Where a trip goes. */
export const FLIGHT_COUNTRY_GROUP = {
  SCHENGEN: 'SCHENGEN',
  ALL_COUNTRIES: 'ALL_COUNTRIES',
} as const;

type FlightSubType = keyof typeof FLIGHT_PRODUCT_SUB_TYPE;
export type AutoSubType = keyof typeof PRODUCT_SUB_TYPE.AUTO;
type PropertySubType = keyof typeof PRODUCT_SUB_TYPE.PROPERTY;
export type InsuranceProductSubType = FlightSubType | AutoSubType | PropertySubType;

/** How a contact of the backend's answers can be reached. */
export const CONTACT_INFO_TYPE = {
  PHONE: 'PHONE',
  WHATSAPP: 'WHATSAPP',
  EMAIL: 'EMAIL',
  Website: 'Website',
} as const;

export type ContactInfoType = keyof typeof CONTACT_INFO_TYPE;

/** The pages whose banners the backend knows. */
export const LANDING_PAGE_TYPE = {
  LANDING_PAGE: 'LandingPage',
  LIFE_BANNER: 'LifeBanner',
  FLIGHT_BANNER: 'FlightBanner',
  FLIGHT_SCHENGEN_BANNER: 'SchengenInsuranceBanner',
  HOTEL_BANNER: 'HotelBanner',
  PROPERTY_BANNER: 'PropertyBanner',
  HEALTH_BANNER: 'HealthBanner',
  CAR_BANNER: 'CarBanner',
  MOTORCYCLE_BANNER: 'MotorcycleBanner',
  FLIGHT_DELAY_BANNER: 'FlightDelayBanner',
  HEALTH_VENARO_TEKAL_BANNER: 'HealthVenaroTekalBanner',
  CANCER_PROTECTION_FORM: 'CancerVNBanner',
  CANCER_PROTECTION_FORM_ID: 'HealthCancerProtectionBanner',
  TERM_LIFE_BANNER: 'TermLifeBanner',
  TERM_LIFE_BANNER_V2: 'TermLifeBanner_v2',
  VISA_PROTECTION: 'VisaProtectionBanner',
  CANCER_CARE_FORM: 'insurance_CancerVNBanner',
} as const;

export type LandingPageType = (typeof LANDING_PAGE_TYPE)[keyof typeof LANDING_PAGE_TYPE];

/** From where the list of add-on insurance is opened. */
export const SPEEDY_CHANNEL_TYPE = {
  /** From a booking of another product. */
  WITH_CONTEXT: 'with_context',
  WITHOUT_CONTEXT: 'without_context',
  REPURCHASE: 'repurchase',
} as const;

/** How add-on insurance is booked, by the channel above. */
export const BOOKING_TYPE = {
  ADDON_WITH_CONTEXT: 'ADDON_WITH_CONTEXT',
  ADDON_WITHOUT_CONTEXT: 'ADDON_WITHOUT_CONTEXT',
  ADDON_REPURCHASE: 'ADDON_REPURCHASE',
} as const;
