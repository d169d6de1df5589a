import type { ProductAddOnsDisplay } from '@/booking-form/bookingRecords';
import type { InsuranceBookingPageSpec } from '@/insurance/shared/insuranceSpecs';
import { homeAddOns, hotelAddOns } from './placeAddOns';
import { vehicleAddOns } from './vehicleAddOns';

type ListAddOns = (spec: InsuranceBookingPageSpec, customer: string) => ProductAddOnsDisplay;

const products: Record<string, ListAddOns | undefined> = {
  AUTO: vehicleAddOns,
  HOTEL: hotelAddOns,
  PROPERTY: homeAddOns,
};

/** What an insurer asks for beside contact and travelers, by the product. */
export const insuranceAddOns: ListAddOns = (spec, customer) =>
  products[spec.productType ?? '']?.(spec, customer) ?? {};
