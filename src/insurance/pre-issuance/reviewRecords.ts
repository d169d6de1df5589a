/** An insurance that is booked, but not issued yet. All texts, dates and prices are written as they are read. */
export interface ReviewData {
  startDate?: string;
  endDate?: string;
  bookingTitle?: string;
  /** Whether the insurance belongs to another booking, which the review then shows. */
  showYourBooking?: boolean;
  insuranceList?: ReviewedInsurance[];
  insuranceInsuredPersonList?: ReviewedPerson[];
  insuranceBookingContact?: ReviewedContact;
}

export interface ReviewedInsurance {
  id?: string | number;
  productIcon?: string;
  productName?: string;
  coverageInfo?: { startDate?: string; endDate?: string };
  planName?: string;
  providerLogo?: string;
}

export interface ReviewedPerson {
  id?: string | number;
  /** "MR", "MRS", "MISS". */
  personTitle?: string;
  personName?: string;
  /** "ADULT", "CHILD", "INFANT". */
  personType?: string;
}

export interface ReviewedContact {
  contactTitle?: string;
  contactName?: string;
  contactPhone?: string;
  contactEmail?: string;
}

export interface InvoiceRendering {
  orderEntries?: { id?: string | number; title?: string; price?: string }[];
  /** What is still to pay. */
  unpaid?: string;
}
