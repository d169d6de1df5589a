import type { OpeningHours } from '@/shared/dates/openingHours';
import type { GeoPoint } from '@/vacation/shared/GeoPoint';
import { vacationRequest } from '@/vacation/shared/vacationRequest';

type Id = string | number;

/** Around what the backend looks for places. */
export interface NearbyCentre {
  landmarkId: Id | null;
  geoLocation: GeoPoint;
  countryISO?: string;
}

/** A kind of places, such as hotels. */
export interface NearbyProductType {
  id: Id;
  name: string;
}

/** A place on the map. */
export interface NearbyItem {
  id: Id;
  name: string;
  /** "EXPERIENCE", "LANDMARK" or "HOTEL". There may be others. */
  type?: string;
  /** Without it the place stands on its card alone. */
  geoLocation?: GeoPoint;
  /** Kilometres. */
  distance?: number | string;
  image?: string;
  category?: string;
  hotelStar?: number | string;
  deeplinkUrl?: string;
  /** Out of 10; "0.0" is none. */
  rating?: string;
  reviewCount?: number;
  openingHours?: OpeningHours[];
  /** "0.0" is none. */
  price?: { value?: string; currency?: string };
}

export const fetchProductTypes = vacationRequest<
  NearbyCentre,
  { productTypes?: NearbyProductType[] }
>('/v2/vacation/productTypes');

export interface NearbyFilter extends NearbyCentre {
  pageSize: number;
  /** Counted from 1. */
  currentPage: number;
  productId: Id | null;
}

export interface NearbyAnswer {
  nearbyItems?: NearbyItem[];
  totalItems?: number | string;
}

export const fetchNearbyItems = vacationRequest<NearbyFilter, NearbyAnswer>(
  '/v2/vacation/landmark/nearby',
);
