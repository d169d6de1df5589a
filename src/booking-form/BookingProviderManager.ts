import { BOOKING_PRODUCT_ADD_ON_PROVIDERS, BOOKING_PRODUCT_PROVIDERS } from './registerProviders';

/** Makes a new provider at each call, or nothing for a type that nobody has registered. */
function findIn<Provider>(providers: Partial<Record<string, () => new () => Provider>>) {
  return (type = ''): Provider | undefined => {
    const Provider = Object.hasOwn(providers, type) && providers[type]?.();
    return Provider ? new Provider() : undefined;
  };
}

/** Finds who draws a product or an add-on, by the type that the server gives it. */
export const BookingProviderManager = {
  getBookingProductProviderByProductType: findIn(BOOKING_PRODUCT_PROVIDERS),
  getBookingProductAddOnProviderByProductAddOnType: findIn(BOOKING_PRODUCT_ADD_ON_PROVIDERS),
  // The server knows these two kinds as well. No feature offers one.
  getBookingCrossSellAddOnProviderByCrossSellAddOnType: findIn({}),
  getBookingSimpleAddOnTypeProviderBySimpleAddOnType: findIn({}),
};
