import type { AutoSubType, InsuranceProductType } from './insuranceConstants';

/** The steps from a visit to a booking, as the attribution channels know them. */
export const PAGE_NAME = {
  INSURANCE_HOME_VISITED: 'insurance_home_visited',
  INSURANCE_PRE_PRODUCT_VISITED: 'insurance_pre_product_visited',
  INSURANCE_PRODUCT_VISITED: 'insurance_product_visited',
  INSURANCE_SEARCHED: 'insurance_searched',
  INSURANCE_SELECTED: 'insurance_selected',
  INSURANCE_BOOKING_FORM_DISPLAYED: 'insurance_booking_form_displayed',
  INSURANCE_BOOKED: 'insurance_booked',
  LIFE_INSURANCE_PRODUCT_VISITED: 'life_insurance_product_visited',
  LIFE_INSURANCE_SEARCHED: 'life_insurance_searched',
  LIFE_INSURANCE_SELECTED: 'life_insurance_selected',
  LIFE_INSURANCE_BOOKING_FORM_DISPLAYED: 'life_insurance_booking_form_displayed',
  LIFE_INSURANCE_BOOKED: 'life_insurance_booked',
  FLIGHT_DELAY_INSURANCE_PRODUCT_VISITED: 'flight_delay_insurance_product_visited',
  FLIGHT_DELAY_INSURANCE_SEARCHED: 'flight_delay_insurance_searched',
  FLIGHT_DELAY_INSURANCE_SELECTED: 'flight_delay_insurance_selected',
  FLIGHT_DELAY_INSURANCE_BOOKING_FORM_DISPLAYED: 'flight_delay_insurance_booking_form_displayed',
  FLIGHT_DELAY_INSURANCE_BOOKED: 'flight_delay_insurance_booked',
  HOME_INSURANCE_PRODUCT_VISITED: 'home_insurance_product_visited',
  HOME_INSURANCE_SEARCHED: 'home_insurance_searched',
  HOME_INSURANCE_SELECTED: 'home_insurance_selected',
  HOME_INSURANCE_BOOKING_FORM_DISPLAYED: 'home_insurance_booking_form_displayed',
  HOME_INSURANCE_BOOKED: 'home_insurance_booked',
  CAR_INSURANCE_PRODUCT_VISITED: 'car_insurance_product_visited',
  CAR_INSURANCE_SEARCHED: 'car_insurance_searched',
  CAR_INSURANCE_SELECTED: 'car_insurance_selected',
  CAR_INSURANCE_BOOKING_FORM_DISPLAYED: 'car_insurance_booking_form_displayed',
  CAR_INSURANCE_BOOKED: 'car_insurance_booked',
  MOTOR_INSURANCE_PRODUCT_VISITED: 'motor_insurance_product_visited',
  MOTOR_INSURANCE_SEARCHED: 'motor_insurance_searched',
  MOTOR_INSURANCE_SELECTED: 'motor_insurance_selected',
  MOTOR_INSURANCE_BOOKING_FORM_DISPLAYED: 'motor_insurance_booking_form_displayed',
  MOTOR_INSURANCE_BOOKED: 'motor_insurance_booked',
  HEALTH_INSURANCE_PRODUCT_VISITED: 'health_insurance_product_visited',
  HEALTH_INSURANCE_SEARCHED: 'health_insurance_searched',
  HEALTH_INSURANCE_SELECTED: 'health_insurance_selected',
  HEALTH_INSURANCE_BOOKING_FORM_DISPLAYED: 'health_insurance_booking_form_displayed',
  HEALTH_INSURANCE_BOOKED: 'health_insurance_booked',
  CANCER_CARE_INSURANCE_PRODUCT_VISITED: 'cancer_care_insurance_product_visited',
  CANCER_CARE_INSURANCE_SEARCHED: 'cancer_care_insurance_searched',
  CANCER_CARE_INSURANCE_SELECTED: 'cancer_care_insurance_selected',
  CANCER_CARE_INSURANCE_BOOKING_FORM_DISPLAYED: 'cancer_care_insurance_booking_form_displayed',
  CANCER_CARE_INSURANCE_BOOKED: 'cancer_care_insurance_booked',
  TERM_LIFE_INSURANCE_PRODUCT_VISITED: 'term_life_insurance_product_visited',
} as const;

/** How the id begins by which the partners know a product: "INS.HOM.Single…". */
export const CONTENT_ID = {
  FLIGHT: 'INS.QVN',
  HOTEL: 'IN.HO',
  PROPERTY: 'INS.HOM',
  FLIGHT_DELAY: 'INS.FDL',
  LIFE: 'INS.LIF',
  CANCER_VN: 'INS.CCR',
  HEALTH: 'INS.HEA',
  AUTO: { CAR: 'INS.CAR', MOTORCYCLE: 'INS.MTR' },
} as const satisfies Partial<Record<InsuranceProductType, string | Record<AutoSubType, string>>>;

export const PROPERTY_TYPE = { SINGLE_TRIP: 'single-trip', ANNUAL: 'annual' } as const;

/** Marks the cover of a single trip in the id of a home product. */
export const PROPERTY_CONTENT_ID = { SINGLE_TRIP: 'Single' } as const;
