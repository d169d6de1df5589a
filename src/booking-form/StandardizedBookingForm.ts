/** What products need to be booked with the form: they import from here. */
export { BaseBookingProductAddOnProvider } from './BaseBookingProductAddOnProvider';
export { BaseBookingProductProvider } from './BaseBookingProductProvider';
export { BaseBookingProvider } from './BaseBookingProvider';
export { BookingAccessor } from './BookingAccessor';
export { BookingProviderManager } from './BookingProviderManager';
export * as BookingDataSelector from './bookingDataSelector';
export { PRODUCT_ADD_ON_TYPE, PRODUCT_TYPE } from './bookingFormConstants';
export type { BookingDataType } from './bookingRecords';
export { createBooking } from './bookingRequests';
export * as BookingResponseSelector from './bookingResponseSelector';
export {
  BookingProductSpec,
  CreateBookingProductSpec,
  CreateBookingProductSpecificAddOnSpec,
} from './bookingSpecs';
export * as BookingTravelerSelector from './bookingTravelerSelector';
export * as CreateBookingResponseSelector from './createBookingResponseSelector';
export { LineSeparator } from './LineSeparator';
export { ProfileCard, type ProfileCardPropsType } from './ProfileCard';
export { BookingPage as default } from './page/BookingPage';
export { type ModalHandlerProps, withModalHandler } from './page/bookingContexts';
export { ProductSummaryCard } from './visa/ProductSummaryCard';
export { VisaBookingProvider } from './visa/VisaBookingProvider';
