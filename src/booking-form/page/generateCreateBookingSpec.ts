import type { BookingFormRouteParams } from '../BookingAccessor';
import {
  getBookingContact,
  getBookingCurrency,
  getBookingProductSpecificAddOns,
  getBookingTraveler,
} from '../bookingDataSelector';
import type { BookingDataType, BookingPageResponse, CreateBookingRequest } from '../bookingRecords';
import { getBookingProductInformation, getBookingTrackingSpec } from '../bookingResponseSelector';
import { getPriceLines, toSelectedPrice } from '../priceLines';

/** All that the booking is made of, as it stands at this moment. */
export function generateCreateBookingSpec(
  { bookingProvider, owner }: Pick<BookingFormRouteParams, 'bookingProvider' | 'owner'>,
  response: BookingPageResponse,
  data: BookingDataType,
): CreateBookingRequest {
  const product = getBookingProductInformation(response, owner);
  if (!product) throw new Error(`The page has no ${owner} to book.`);
  const addOns = Object.values(getBookingProductSpecificAddOns(data));
  return {
    addOnProductSpecs: [],
    createBookingCrossSellAddOns: [],
    createBookingSimpleAddOns: [],
    bookingContact: { formData: getBookingContact(data) },
    createBookingTravelerSpecs: getBookingTraveler(data),
    selectedProductSpec: bookingProvider.generateCreateBookingMainProductSpec(product).getSpec(),
    createBookingProductSpecificAddOns: addOns.flatMap((addOn) => addOn?.getSpec() ?? []),
    trackingSpec: getBookingTrackingSpec(response),
    selectedPrice: toSelectedPrice(getPriceLines(response, data)),
    currency: getBookingCurrency(data),
  };
}
