/*
 * Picks the add-ons for the booking page by product type and leaves the work to the functions for
 * persons, vehicles and places. insuranceBookingPage puts the result into its answer.
 */
import type { ProductAddOnsDisplay } from '@/booking-form/bookingRecords';
import type { InsuranceBookingPageSpec } from '@/insurance/shared/insuranceSpecs';
import { personAddOns } from './personAddOns';
import { homeAddOns, hotelAddOns } from './placeAddOns';
import { vehicleAddOns } from './vehicleAddOns';

/**
 * The functions in the table and insuranceAddOns share this shape, so the arguments are passed on
 * as they are.
 */
type ListAddOns = (spec: InsuranceBookingPageSpec, customer: string) => ProductAddOnsDisplay;

/**
 * A product type that isn't listed, such as FLIGHT, gets an empty object and so no add-ons.
 */
const products: Record<string, ListAddOns | undefined> = {
  AUTO: vehicleAddOns,
  CANCER_VN: personAddOns,
  HEALTH_CANCER: personAddOns,
  HEALTH_VENARO_TEKAL: personAddOns,
  HOTEL: hotelAddOns,
  PROPERTY: homeAddOns,
  TERM_LIFE: personAddOns,
};

/** What an insurer asks for beside contact and travelers, by the product. */
export const insuranceAddOns: ListAddOns = (spec, customer) =>
  products[spec.productType ?? '']?.(spec, customer) ?? {};
