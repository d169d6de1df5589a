/** What the server says of the visa that is booked. */
export interface VisaProductInformation {
  cardTitle?: string;
  visaCategory?: string;
  visaType?: string;
  /** In milliseconds, as a text. */
  visitDate?: string;
  additionalInformationList?: string[];
  /** Goes back to the server with the booking. */
  visaBookingPageSpec?: unknown;
}

export interface VisaServiceDisplay {
  serviceDetailsMap?: { name?: string; title?: string; description?: string };
}

export interface VisaTncDisplay {
  tncDetailsMap?: {
    checkboxTitle?: string;
    infoLabel?: string;
    moreInfoLabel?: string;
    moreInfoLink?: string;
  };
}
