import type { ViewDescriptionNode } from '@/platform/viewDescription/types';
import { vacationRequest } from '@/vacation/shared/vacationRequest';

/** A place to which the landing page may send its visitor. */
export interface VacationLandingCountry {
  geoId: string;
  name: string;
  countryName: string;
  imageUrl: string;
  /** What it belongs to, the nearest first. */
  geoParents?: { name: string }[];
}

export interface VacationLandingContent {
  countries?: VacationLandingCountry[];
  viewDescription?: ViewDescriptionNode[];
}

export const fetchLandingContent = vacationRequest<object, VacationLandingContent>(
  '/v2/vacation/landingPageVD',
);
