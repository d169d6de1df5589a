import { vacationRequest } from '@/vacation/shared/vacationRequest';

type Id = string | number;

export interface CharacterProduct {
  id?: Id;
  name: string;
  imageUrl?: string;
  /** "8.4". */
  rating?: string;
  /** From 1 to 5. */
  priceLevel?: number | string;
  deeplink?: string;
}

/** Something that a place is known for. */
export interface CharacterScore {
  id?: Id;
  character: string;
  /** From 0 to 10, also as a text. */
  score?: number | string;
  subtitle?: string;
  /** What the products have in common. */
  caption?: string;
  products?: CharacterProduct[];
}

export interface CuratedPhoto {
  id?: Id;
  imageUrl?: string;
  photoBy?: string;
  caption?: string;
}

export interface DestinationDetails {
  geoLocationId: Id;
  title: string;
  subTitle?: string;
  /** May hold markup. */
  description?: string;
  geoRegionType?: string;
  countryName?: string;
  assetUrls?: { url: string }[];
  characterScores?: CharacterScore[];
  miraboProductImages?: CuratedPhoto[];
}

export interface DestinationDetailsFilter {
  currency: string;
  funnelSource?: string;
  geoLocationId?: Id;
}

export const fetchDestinationDetails = vacationRequest<
  DestinationDetailsFilter,
  DestinationDetails
>('/v2/vacation/destination/landingDetailPageV4');
