import { appendQueryString } from '@/shared/links/queryStringUtil';
import { vacationRequest } from '@/vacation/shared/vacationRequest';

export interface GalleryImage {
  id?: string | number;
  imageUrl?: string;
  caption?: string;
  photoBy?: string;
  /** As it is shown. */
  uploadDate?: string;
}

export interface ImageGalleryResponse {
  images?: GalleryImage[];
  /** Leads to the hotels of the place. */
  hotelDeeplink?: string;
  countryName?: string;
  geoType?: string;
}

type GeoId = string | number | undefined;

const searchImages = vacationRequest<{ geoId: GeoId }, ImageGalleryResponse>(
  '/v2/vacation/mirabo/imageSearch',
);

/** All photos that travellers took of a place. The search for hotels learns that it was found in the gallery. */
export async function fetchAllImages(geoId: GeoId): Promise<ImageGalleryResponse> {
  const answer = await searchImages({ geoId });
  const contexts = JSON.stringify({ sourceHotelSearch: 'POI_UGC_GALLERY' });
  return { ...answer, hotelDeeplink: appendQueryString(answer.hotelDeeplink, { contexts }) };
}
