import type { BookingDataType } from './bookingRecords';

/** What has been entered so far. */
type Data = BookingDataType;

export const getBookingCurrency = (data: Data) => data.bookingCurrency;
export const getBookingContact = (data: Data) => data.bookingContact;
export const getBookingTraveler = (data: Data) => data.bookingTraveler;
export const getBookingAdultTraveler = (data: Data) => data.bookingTraveler.adultFormData;
export const getBookingChildTraveler = (data: Data) => data.bookingTraveler.childFormData;
export const getBookingInfantTraveler = (data: Data) => data.bookingTraveler.infantFormData;
export const getBookingAddOnProductSpec = (data: Data) => data.bookingAddOnProductSpec;
export const getBookingCrossSellAddOns = (data: Data) => data.bookingCrossSellAddOns;
export const getBookingProductSpecificAddOns = (data: Data) => data.bookingProductSpecificAddOns;
export const getBookingPrice = (data: Data) => data.bookingPrice;
