import type { MerchandisingSection } from '@/merchandising/MerchandisingSection';
import type { ViewDescriptionNode } from '@/platform/viewDescription/types';
import type { OpeningHours } from '@/shared/dates/openingHours';
import type { GeoPoint } from '@/vacation/shared/GeoPoint';
import type { VacationMediaItem } from '@/vacation/shared/VacationMediaCarousel';
import { vacationRequest } from '@/vacation/shared/vacationRequest';
import type { LandmarkTag } from './LandmarkTagRow';

type Id = string | number;

export interface LandmarkPageData {
  id: Id;
  name: string;
  title?: string;
  pageTitle?: string;
  location?: GeoPoint;
  countryISO?: string;
  tags?: LandmarkTag[];
}

export interface LandmarkViewDescriptionResponse {
  pageData?: LandmarkPageData;
  assetUrls?: VacationMediaItem[];
  viewDescription?: ViewDescriptionNode[];
}

export const fetchLandmark = vacationRequest<{ landmarkId?: Id }, LandmarkViewDescriptionResponse>(
  '/v2/vacation/landmarkVD',
);

export interface DestinationPageData {
  geoLocationId: Id;
  title?: string;
  pageTitle?: string;
  /** "COUNTRY", "CITY" and so on. */
  geoRegionType?: string;
  countryName?: string;
}

/** Whatever else it holds is for the components of the description. */
export interface DestinationLandingAnswer {
  /** Missing where there is no guide yet. */
  pageData?: DestinationPageData;
  assetUrls?: VacationMediaItem[];
  viewDescription?: ViewDescriptionNode[];
  feedViewDescription?: MerchandisingSection | Record<string, never>;
}

export interface DestinationFilter {
  currency: string;
  funnelSource?: string;
  geoLocationId?: Id;
  userLocation: { longitude: number; latitude: number } | null;
}

export const fetchDestination = vacationRequest<DestinationFilter, DestinationLandingAnswer>(
  '/v2/vacation/destination/landingPageVD',
);

export interface MorePlacesFilter {
  landmarkId: Id;
  tag: Id;
  /** Counted from 1. */
  page: number;
  geoLocation?: GeoPoint;
  pageSize: number;
}

export interface MorePlaceItem {
  landmarkId: Id;
  name: string;
  image?: string;
  openingHours?: OpeningHours[];
}

export interface MorePlacesResponse {
  places?: MorePlaceItem[];
  hasMore?: boolean;
}

export const fetchMorePlaces = vacationRequest<MorePlacesFilter, MorePlacesResponse>(
  '/v2/vacation/landmark/morePlaces',
);
