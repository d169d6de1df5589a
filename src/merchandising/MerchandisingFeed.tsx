export interface MerchandisingSection {
  sectionId?: string;
  items?: object[];
  [field: string]: unknown;
}

export interface MerchandisingFeedProps {
  data?: { sections?: MerchandisingSection[] };
  storefront?: string;
  pageName?: string;
  sectionId?: string;
  pagination?: { itemsPerPage?: number };
  /** Hears of every press on the feed's content. */
  customMerchandisingTracking?: (event: object) => void;
}

/** The sections of a merchandising page. Nothing is drawn until the widgets of the sections exist. */
export function MerchandisingFeed(_props: MerchandisingFeedProps) {
  return null;
}
