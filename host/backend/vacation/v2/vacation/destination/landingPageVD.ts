/*
 * Answers with the landing page of a destination: its heading, a gallery, a guide made of
 * components and a carousel of other places in the same country. The place is found first, and the
 * rest is derived from it, from the landmarks that carry its id and from the places that share its
 * country. Texts are the same for each destination but for the names put into them.
 */
import { introduce } from '@host/backend/vacation/introduce';
import { findPlace, landmarks, places } from '@host/backend/vacation/places';
import { sample } from '@host/sample';
import type { DestinationFilter, DestinationLandingAnswer } from '@/vacation/place/placeRequests';

/**
 * Each part of the answer may be missing, as the empty answer for an unknown place shows.
 */
interface GetDestination {
  data: DestinationFilter;
  answer: DestinationLandingAnswer;
}

/**
 * File names of general pictures, added to the gallery of each destination after its own picture
 * and the video.
 */
const PICTURES = ['beach', 'temple', 'terraces', 'volcano'];

export default sample<GetDestination>(({ data }) => {
  // Ids are compared as text, so a number in the request is turned into text first.
  const place = findPlace(`${data.geoLocationId}`);
  // There is no guide to it yet.
  if (!place) return {};
  const { geoId, name, geoType, country, image } = place;
  // This compares objects and not ids: the place is left out of its own carousel only as long as
  // findPlace returns the very entry of places, not a copy.
  const others = places.filter((other) => other.country === country && other !== place);
  // A place without landmarks gets an empty list, and its guide then ends with the paragraph on
  // the seasons.
  const sights = landmarks.filter((landmark) => landmark.geoId === geoId);
  // A country gets no countryName, which would only repeat its title. The video's url is a bare
  // name, unlike the paths of the pictures. Names in links are encoded because they stand in the
  // middle of a path.
  return {
    pageData: {
      geoLocationId: geoId,
      title: name,
      pageTitle: `${name}: what to see and do`,
      geoRegionType: geoType,
      countryName: geoType === 'COUNTRY' ? undefined : country,
    },
    assetUrls: [
      { assetType: 'IMAGE', url: image, caption: name },
      { assetType: 'VIDEO', url: 'bay' },
      ...PICTURES.map((picture) => ({
        assetType: 'IMAGE',
        url: `/host/pictures/${picture}.jpg`,
        caption: `Around ${name}`,
      })),
    ],
    viewDescription: [
      {
        componentName: 'VerticalContainer',
        id: 'guide',
        styleSheet: { padding: 16 },
        children: [
          ...introduce(
            name,
            `Three days are enough for a first look at ${name}, and a week lets you slow down. Mornings are cool and quiet; the markets open when the heat has gone.`,
          ),
          {
            componentName: 'Paragraph',
            id: 'seasons',
            htmlText:
              'From May to September it hardly ever rains. Around the new year rooms are twice as dear, so book them two months ahead.',
          },
          ...sights.map(({ landmarkId, name: sight }) => ({
            componentName: 'DeepLinkLabel',
            id: landmarkId,
            label: sight,
            deepLink: `quorvanta://destination/landmark/${encodeURIComponent(sight)}/${landmarkId}`,
          })),
        ],
      },
    ],
    feedViewDescription: {
      sectionId: 'others',
      title: `More of ${country}`,
      style: { type: 'IMAGE_CAROUSEL', properties: { columns: '2', ratio: '4:5' } },
      items: others.map((other) => ({
        id: other.geoId,
        link: `quorvanta://destination/geo/${encodeURIComponent(other.name)}/${other.geoId}`,
        attributes: { title: other.name, backgroundImage: other.image },
      })),
    },
  };
});
