/*
 * Answers with the page of one landmark: its heading data, its gallery, an introduction with a
 * share button, and a modal with the rules for visitors. The landmark is looked up by id, and the
 * place it belongs to supplies a name for the title and the text. The rules and most of the
 * introduction are the same for each landmark.
 */
import { introduce } from '@host/backend/vacation/introduce';
import { findPlace, landmarks } from '@host/backend/vacation/places';
import { sample } from '@host/sample';
import type { LandmarkViewDescriptionResponse } from '@/vacation/place/placeRequests';

interface GetLandmark {
  data: { landmarkId?: string };
  answer: LandmarkViewDescriptionResponse;
}

export default sample<GetLandmark>(({ data }) => {
  // A missing id becomes the text "undefined", finds no landmark and ends in the 404 below.
  const landmark = landmarks.find(({ landmarkId }) => landmarkId === `${data.landmarkId}`);
  if (!landmark) return 404;
  const { landmarkId, name, tags, images, latitude, longitude, geoId } = landmark;
  // The geoId of a landmark has to belong to a known place, because the page title and the
  // introduction both use the place's name.
  const place = findPlace(geoId);
  // Every picture gets the landmark's name as its caption, since the landmark holds bare urls
  // only.
  const pictures = images.map((url) => ({ assetType: 'IMAGE', url, caption: name }));
  // The id of a tag is its label in lower case, which is the form in which morePlaces.ts compares
  // tags. A video joins the gallery only where there are at least two pictures; a landmark with
  // one picture shows that alone, and one with none gets an empty gallery.
  return {
    pageData: {
      id: landmarkId,
      name,
      title: name,
      pageTitle: `${name}, ${place?.name}`,
      location: { lat: latitude, lon: longitude },
      countryISO: 'ID',
      tags: tags.map((label) => ({ id: label.toLowerCase(), label })),
    },
    assetUrls:
      pictures.length > 1 ? [...pictures, { assetType: 'VIDEO', url: 'temple' }] : pictures,
    viewDescription: [
      {
        componentName: 'VerticalContainer',
        id: 'about',
        styleSheet: { padding: 16 },
        children: [
          ...introduce(
            name,
            `Come early: the first hour after sunrise belongs to those who live here. Guides wait at the gate, and the stalls behind it sell <b>grilled corn</b> and coffee until late. From the middle of ${place?.name} a car takes about 40 minutes.`,
          ),
          {
            componentName: 'ShareButton',
            id: 'share',
            label: 'Share',
            message: name,
            deepLink: `https://www.quorvanta.com/en-id/destination/indonesia/landmark/${landmarkId}`,
          },
        ],
      },
      {
        componentName: 'FullScreenModal',
        id: 'rules',
        title: 'Before you go',
        trigger: [
          {
            componentName: 'Title',
            id: 'open',
            text: 'Before you go',
            legacyStyle: 'TITLE_3',
            styleSheet: { paddingBottom: 16 },
          },
        ],
        children: [
          {
            componentName: 'Paragraph',
            id: 'rule',
            styleSheet: { padding: 16 },
            htmlText:
              'Cover shoulders and knees. Drones need a permit, which the office at the gate gives.',
          },
        ],
      },
    ],
  };
});
