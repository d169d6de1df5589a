/*
 * Answers with a page of landmarks that share a tag with the one being looked at.
 */
import { landmarks } from '@host/backend/vacation/places';
import { pageOf, sample } from '@host/sample';
import type { MorePlacesFilter, MorePlacesResponse } from '@/vacation/place/placeRequests';

/** The one tag that no other landmark is listed under. */
const RARE_TAG = 'nature';

/**
 * The tag has to arrive in lower case, since only the labels are lowered: "temple" matches the
 * label "Temple", but "Temple" matches nothing.
 */
export default sample<{ data: MorePlacesFilter; answer: MorePlacesResponse }>(({ data }) => {
  const { landmarkId, tag, page, pageSize } = data;
  // The rare tag always gives an empty list, and the landmark itself is never among its own
  // suggestions.
  const alike = landmarks
    .filter(({ tags }) => tag !== RARE_TAG && tags.some((label) => label.toLowerCase() === tag))
    .filter((landmark) => landmark.landmarkId !== `${landmarkId}`)
    .map(({ landmarkId: id, name, images }) => ({
      landmarkId: id,
      name,
      image: images[0],
      openingHours: [0, 1, 2, 3, 4, 5, 6].map((openDay) => ({
        openDay,
        openTime: '07:00',
        closeTime: '19:00',
        timeZone: '+08:00',
      })),
    }));
  // Pages count from 1, so page times size is how many have been shown so far.
  return {
    places: pageOf(alike, page, pageSize),
    hasMore: page * pageSize < alike.length,
  };
});
