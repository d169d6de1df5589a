/*
 * Answers with the image gallery of a place. The photos are the same for each one; the hotel link,
 * country and type are its own.
 */
import { photos } from '@host/backend/vacation/photos';
import { findPlace } from '@host/backend/vacation/places';
import { sample } from '@host/sample';
import type { ImageGalleryResponse } from '@/vacation/gallery/fetchAllImages';

interface SearchImages {
  data: { geoId?: string };
  answer: ImageGalleryResponse;
}

export default sample<SearchImages>(({ data }) => {
  const place = findPlace(data.geoId);
  // Without a place there is no gallery either, although the photos do not depend on it.
  if (!place) return 404;
  return {
    images: photos,
    hotelDeeplink: `quorvanta://hotel/search?geoId=${place.geoId}`,
    countryName: place.country,
    geoType: place.geoType,
  };
});
