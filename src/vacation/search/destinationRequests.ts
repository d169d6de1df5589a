import type {
  VacationMerchandisingItem,
  VacationMerchandisingSection,
} from '@/merchandising/vacation/VacationMerchandisingSection';
import { vacationRequest } from '@/vacation/shared/vacationRequest';

/** A place as a picture card shows it. */
export interface DestinationItem extends VacationMerchandisingItem {
  id: string;
  link?: string;
  attributes?: VacationMerchandisingItem['attributes'] &
    DestinationTexts & {
      backgroundImage?: string;
      /** The id of the place. */
      webviewTitle?: string;
      /** Its texts come before the item's own. */
      descriptionObject?: DestinationTexts;
    };
}

interface DestinationTexts {
  title?: string;
  firstLine?: string;
}

/** Places of one region of the world. */
export interface DestinationSection extends VacationMerchandisingSection {
  style?: VacationMerchandisingSection['style'] & {
    properties?: {
      columns?: number | string;
      /** Width to height of a card, such as "4:5". */
      ratio?: string;
    };
  };
  items?: DestinationItem[];
}

export interface RegionDestinations {
  sectionList?: DestinationSection[];
}

export const fetchRegionDestinations = vacationRequest<void, RegionDestinations>(
  '/v2/vacation/destinations',
);

export interface GeoSearchItem {
  id: string;
  name: string;
  /** What kind of place it is; where it has no tag, its type says so. */
  tag?: string;
  type?: string;
  /** The place that it belongs to. */
  parentName?: string;
  deepLink?: string;
}

export interface GeoSearchRequest {
  query: string;
  /** From 1. */
  page: number;
  size: number;
}

export interface GeoSearchResult {
  query: string;
  page: number | string;
  morePage?: boolean;
  geos?: GeoSearchItem[];
}

export const searchGeos = vacationRequest<GeoSearchRequest, GeoSearchResult>(
  '/v2/vacation/autocomplete/geo',
);
