import type { BaseBookingProductAddOnProvider } from './BaseBookingProductAddOnProvider';
import type { BaseBookingProductProvider } from './BaseBookingProductProvider';
import type { ProductAddOnType, ProductType } from './bookingFormConstants';
import { VisaBookingProductProvider } from './visa/VisaBookingProductProvider';
import { VisaServiceAddOnProvider } from './visa/VisaServiceAddOnProvider';
import { VisaTncAddOnProvider } from './visa/VisaTncAddOnProvider';

/** Names a class by a function, so that its module runs when the form first draws something of its type. */
type Providers<Type extends string, Provider> = Partial<Record<Type, () => new () => Provider>>;

type ProductProviders = Providers<ProductType, BaseBookingProductProvider>;
type AddOnProviders = Providers<
  Exclude<ProductAddOnType, 'TITLE'>,
  BaseBookingProductAddOnProvider
>;

export const BOOKING_PRODUCT_PROVIDERS: ProductProviders = {
  VISA: () => VisaBookingProductProvider,
};

export const BOOKING_PRODUCT_ADD_ON_PROVIDERS: AddOnProviders = {
  VISA_SERVICE: () => VisaServiceAddOnProvider,
  VISA_TNC: () => VisaTncAddOnProvider,
};

/**
 * Tells the form who draws a product and its add-ons. A feature with a package of its own calls it in that
 * package's entry, since the form knows no feature:
 *
 *     registerProviders({
 *       products: { INSURANCE: () => InsuranceBookingProductProvider },
 *       addOns: { INSURANCE_PHOTOS: () => InsurancePhotosAddOnProvider },
 *     });
 */
export function registerProviders(providers: {
  products?: ProductProviders;
  addOns?: AddOnProviders;
}): void {
  Object.assign(BOOKING_PRODUCT_PROVIDERS, providers.products);
  Object.assign(BOOKING_PRODUCT_ADD_ON_PROVIDERS, providers.addOns);
}
