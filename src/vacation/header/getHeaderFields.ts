import type { CompatNavigation } from '@/shared/navigation/types';
import {
  PARAM_TRACK_NAV_GEO_COUNTRY,
  PARAM_TRACK_NAV_GEO_ID,
  PARAM_TRACK_NAV_GEO_NAME,
  PARAM_TRACK_NAV_GEO_TYPE,
  PARAM_TRACK_NAV_LANDMARK_ID,
  PARAM_TRACK_NAV_LANDMARK_NAME,
  PARAM_TRACK_NAV_pageName,
} from '@/vacation/shared/vacationTrackingEvents';

/** What the events of a page's header say of the page, as far as its route knows it. */
export const getHeaderFields = ({ getParam }: Pick<CompatNavigation, 'getParam'>) => ({
  pageName: getParam<string | undefined>(PARAM_TRACK_NAV_pageName),
  geoId: getParam<string | undefined>(PARAM_TRACK_NAV_GEO_ID),
  geoName: getParam<string | undefined>(PARAM_TRACK_NAV_GEO_NAME),
  geoType: getParam<string | undefined>(PARAM_TRACK_NAV_GEO_TYPE),
  geoCountry: getParam<string | undefined>(PARAM_TRACK_NAV_GEO_COUNTRY),
  landmarkId: getParam<string | undefined>(PARAM_TRACK_NAV_LANDMARK_ID),
  landmarkName: getParam<string | undefined>(PARAM_TRACK_NAV_LANDMARK_NAME),
});
