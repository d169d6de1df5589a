/** Names one of the bookings that the application keeps. */
export interface BookingIdentifier {
  bookingId: string;
  itineraryId: string;
  productMappingId: string;
  itineraryType: string;
  /** Whoever has it can read the booking. */
  auth: string;
}

export interface TrackedItinerary {
  bookingId: string;
  itineraryId: string;
  itineraryType: string;
  userTripStatus: string;
}

type EntryPointName =
  | 'ENTRY_POINT_ACTIVE_BOOKING'
  | 'ENTRY_POINT_OTHERS'
  | 'ENTRY_POINT_RELATED_ITEMS'
  | 'ENTRY_POINT_TRANSACTION_DETAIL';

type ActionName =
  | 'ACTION_REFUND'
  | 'ACTION_RESCHEDULE'
  | 'ACTION_SEND_ETICKET'
  | 'ACTION_MANAGE_BOOKING'
  | 'ACTION_SEND_RECEIPT'
  | 'ACTION_SUCCESS_SEND_RECEIPT'
  | 'ACTION_SEND_COMPANY_RECEIPT'
  | 'ACTION_SUCCESS_SEND_COMPANY_RECEIPT_UNCHECKED'
  | 'ACTION_SUCCESS_SEND_COMPANY_RECEIPT_CHECKED'
  | 'ACTION_CONTACT_US'
  | 'ACTION_SEND_MESSAGE'
  | 'ACTION_SEND_AS_PDF'
  | 'ACTION_SEND_AS_SCREENSHOT'
  | 'ACTION_HELP_CENTER'
  | 'ACTION_EXPAND_NEED_HELP'
  | 'ACTION_COLLAPSE_NEED_HELP';

/** On Android: from where the booking was opened, then whether the help center and the messages are on offer. */
type OnAndroid = [
  entryPoint?: unknown,
  isHelpCenterOffered?: boolean,
  areMessagesOffered?: boolean,
];

/** The bookings that the application keeps, and its own screens around them. */
export interface QVNItineraryModule extends Readonly<Record<EntryPointName | ActionName, string>> {
  trackOpen(source: unknown, booking: unknown): void;
  /** The last two are understood on Android only. */
  trackAction(
    itinerary: TrackedItinerary,
    action: string,
    ...more: [isMarked?: boolean, more?: unknown]
  ): void;
  /** What the application knows already of a booking: a record or its JSON text, or nothing. */
  getItineraryWithBookingIdentifier(booking: unknown): Promise<unknown>;
  /** The same, asked for anew. */
  requestItineraryWithBookingIdentifier(booking: unknown): Promise<unknown>;
  /** The identifiers of all insurances that the customer has booked, as the insurance backend takes them. */
  getInsuranceCustomItinerary(): Promise<unknown>;
  /** Android knows by itself which booking is open, here and where the purchases are opened. */
  isHelpCenterVisible(booking?: unknown): Promise<boolean>;
  isSendMessageVisible(booking?: unknown): Promise<boolean>;
  /** On iOS with the new state alone; on Android with the entry point before it and both offers behind it. */
  tapAccordion(booking: unknown, ...state: unknown[]): void;
  navigateToHelpCenter(booking: unknown, ...more: OnAndroid): void;
  navigateToSendMessage(booking: unknown, ...more: OnAndroid): void;
  navigateToContactUs(booking: unknown, ...more: OnAndroid): void;
  navigateToPurchaseList(booking?: unknown): void;
  /** The last two are for Android only. */
  openSendReceipt(booking: unknown, ...more: [itemName?: string, entryPoint?: unknown]): unknown;
  /** Makes one picture of these views, one below the other, and offers to share it. */
  shareAsScreenshot(viewTags: unknown[]): Promise<unknown>;
}
