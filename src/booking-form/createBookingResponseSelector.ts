import type { CreateBookingResponse } from './bookingRecords';

/** What came of the attempt to book. */
type Response = CreateBookingResponse;

export const getCreateBookingTrackingSpec = (response: Response) => response.trackingSpec;
export const getCreateBookingBookingId = (response: Response) => response.bookingId;
export const getCreateBookingInvoiceId = (response: Response) => response.invoiceId;
export const getCreateBookingPayAuth = (response: Response) => response.payAuth;
export const getCreateBookingAuth = (response: Response) => response.auth;
export const getCreateBookingStatus = (response: Response) => response.status;
