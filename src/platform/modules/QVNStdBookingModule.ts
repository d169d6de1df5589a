/** What the host keeps of bookings that the screens make. */
export interface QVNStdBookingModule {
  saveToDatabase(createBookingResponse: object, owner?: string): void;
  /** A contact is kept for later bookings under the name that their server gives. */
  saveBookingContact(contact: object, namePreference?: string): void;
  getSavedBookingContact(namePreference?: string): Promise<object | null | undefined>;
}
