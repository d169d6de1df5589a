/** Names one booking item whose refund is asked for. */
export interface BookingRefundSpec {
  bookingId: string | number;
  itineraryId: string;
  productType: string;
}

/** A booking can hold several products, each with a result of its own. */
export type ByBookingAndProduct<Result> = Record<
  string,
  Record<string, Result | undefined> | undefined
>;

/** What the backend knows of a booking item; nothing of one without an id. */
export const findResult = <Result>(
  results: ByBookingAndProduct<Result> | undefined,
  { bookingId, productType }: { bookingId?: string | number; productType: string },
) => (bookingId === undefined ? undefined : results?.[bookingId]?.[productType]);

export interface RefundableItemsData {
  status?: boolean;
  bookingIdToRefundableResult?: ByBookingAndProduct<BookingRefundableResult>;
}

export interface BookingRefundableResult {
  /** Only "OK" entries tell something. */
  itemStatus: 'OK' | 'FAILED' | (string & {});
  bookingRefundableStatus?: 'REFUNDABLE' | 'NON_REFUNDABLE' | (string & {});
  /** Names the text to show, on the page "ContactUsPage". */
  bookingRefundableStatusKey?: string;
  refundSelfService?: RefundSelfServiceLink | null;
}

export interface RefundSelfServiceLink {
  deeplink?: string;
  titleKey?: string;
}

export interface RefundProgressData {
  bookingIdToRefundProgressResult?: ByBookingAndProduct<BookingRefundProgressResult>;
}

export type RefundProgressMarker =
  'SUBMITTED' | 'IN_PROGRESS' | 'COMPLETED' | 'DENIED' | 'CANCELLED' | (string & {});

export interface BookingRefundProgressResult {
  itemStatus: 'OK' | 'FAILED' | (string & {});
  refundProgressMarker?: RefundProgressMarker;
  /** Names the text to show, on the page "ChangeMarker". */
  refundProgressMarkerKey?: string;
  itineraryMarkerDescription?: string;
  refundSelfService?: { deeplink?: string } | null;
}
