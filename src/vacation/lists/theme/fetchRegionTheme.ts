import type { VacationMediaItem } from '@/vacation/shared/VacationMediaCarousel';
import { vacationRequest } from '@/vacation/shared/vacationRequest';

interface RegionThemeRequest {
  currency: string;
  funnelSource?: string;
  /** Themes have the ids of places. */
  geoLocationId?: string;
}

export interface RegionThemeResponse {
  assetUrls?: VacationMediaItem[];
  title?: string;
  subTitle?: string;
  /** May hold markup. */
  description?: string;
}

export const fetchRegionTheme = vacationRequest<RegionThemeRequest, RegionThemeResponse>(
  '/v2/vacation/destination/landingPageV3',
);
