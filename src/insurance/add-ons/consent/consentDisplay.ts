/** Something that opens more: a page or a list of texts. */
interface TermsInfo {
  infoType?: 'LINK' | 'MODAL' | (string & {});
  infoTitle?: string;
  /** Of a "LINK". */
  linkUrl?: string;
  /** Of a "MODAL". */
  modalTitle?: string;
  modalContent?: string[];
}

/** Terms with a box of their own. */
export interface AdditionalTerms {
  cardTitle?: string;
  cardDescription?: string;
  required?: boolean;
  detailInfo?: TermsInfo;
}

export interface DocumentList {
  title?: string;
  documents?: { label?: string; icon?: string; documentUrl?: string }[];
}

/** The terms of an insurer. */
export interface ConsentDisplay {
  /** With `needBookingContact`, HTML with links. */
  cardTitle?: string;
  /** HTML with links. */
  cardDescription?: string;
  cardLinkTitle?: string;
  cardLink?: string;
  /** "TRAY" lists the documents of `detailInfo` in place of opening `cardLink`. */
  infoType?: string;
  detailInfo?: DocumentList;
  additionalTnC?: AdditionalTerms[];
  /** Whether the links of the title are made for the one whom the booking can reach. */
  needBookingContact?: boolean;
  /** Whether the links lead to documents that are the same for everybody. */
  useDirectLink?: boolean;
}
