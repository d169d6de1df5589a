/*
 * Answers with the details of one destination. A known place gets a short record made from its own
 * data, and one place gets a description, scores by character and photos on top. The screen can
 * thus be seen both nearly empty and full. An id without a place is answered with 404.
 */
import { photos } from '@host/backend/vacation/photos';
import { findPlace } from '@host/backend/vacation/places';
import { sample } from '@host/sample';
import type {
  CharacterProduct,
  CharacterScore,
  DestinationDetails,
  DestinationDetailsFilter,
} from '@/vacation/details/detailsRequests';

/**
 * The answer is a single record, not a list; the filter's geoLocationId alone decides what is in
 * it.
 */
interface GetDetails {
  data: DestinationDetailsFilter;
  answer: DestinationDetails;
}

/**
 * Builds a product from the few values that differ. The picture is a bare file name without folder
 * or ending, and the id is used again in the link. The rating is text, so "10.0" keeps its
 * decimal.
 */
const product = (
  id: number,
  name: string,
  picture: string,
  rating: string,
  priceLevel: number,
): CharacterProduct => ({
  id,
  name,
  imageUrl: `/host/pictures/${picture}.jpg`,
  rating,
  priceLevel,
  deeplink: `quorvanta://experience/detail/${id}`,
});

/**
 * The entries differ on purpose of layout: they hold from one to six products, ratings from "0.0"
 * to "10.0" and price levels from 1 to 5. Scores come as text ("9.2") as well as numbers (7.5 and
 * 5), so whatever reads them has to take both.
 */
const characterScores: CharacterScore[] = [
  {
    character: 'Beaches',
    score: '9.2',
    subtitle: 'Soft sand in the south, black sand in the north',
    caption: 'A day by the sea',
    products: [
      product(4101, 'First surf lesson at Canggu', 'beach', '8.9', 2),
      product(4102, 'Sunset sail with grilled fish and live music on board', 'bay', '10.0', 4),
      product(4103, 'A morning with the fishermen of Jimbaran', 'beach', '0.0', 1),
    ],
  },
  {
    character: 'Temples',
    score: '8.0',
    subtitle: 'One in every village, and nine that guard the island',
    caption: 'Go with somebody who knows',
    products: [
      product(4201, 'Tanah Lot Temple at low tide', 'temple', '8.4', 2),
      product(4202, 'Fire dance above the cliff', 'lanterns', '9.1', 3),
    ],
  },
  {
    character: 'Nature',
    score: 7.5,
    subtitle: 'Rice terraces, lakes and a volcano that still smokes',
    caption: 'Put on good shoes',
    products: [
      product(4301, 'Mount Batur before sunrise', 'volcano', '9.3', 3),
      product(4302, 'Through the terraces by bicycle', 'terraces', '8.8', 2),
      product(4303, 'Four waterfalls in one day', 'terraces', '8.1', 2),
      product(4304, 'A walk with the herons of Petulu', 'guide', '7.9', 1),
      product(4305, 'Coffee, cocoa and vanilla: a farm by the lake', 'terraces', '8.6', 2),
      product(4306, 'Camping at the crater', 'volcano', '8.2', 5),
    ],
  },
  {
    character: 'Nightlife',
    score: 5,
    subtitle: 'Loud in Kuta, early to bed in Ubud',
    caption: 'After dark',
    products: [product(4401, 'Night market by scooter', 'city', '8.0', 1)],
  },
];

/**
 * Kept as text, because it is compared strictly with the geoId of the place; the number 100 would
 * never match.
 */
const FAMOUS = '100';

export default sample<GetDetails>(({ data }) => {
  // The template makes text of the id, whether it came as a number or as text, since ids of places
  // are text.
  const place = findPlace(`${data.geoLocationId}`);
  if (!place) return 404;
  const { geoId, name, geoType, country, image } = place;
  // The lists are empty rather than absent, so a reader of the answer can go through them without
  // a check.
  const known: DestinationDetails = {
    geoLocationId: geoId,
    title: name,
    geoRegionType: geoType,
    countryName: country,
    assetUrls: [{ url: image }],
    characterScores: [],
    miraboProductImages: [],
  };
  // The comparison uses the id of the place that was found, not the one in the request.
  if (geoId !== FAMOUS) return known;
  // The short record is spread first so that the scores and photos after it replace its empty
  // lists. Put last, it would wipe them out again. The title, country and picture stay as they
  // were.
  return {
    ...known,
    subTitle: `${country}'s best known island`,
    description:
      'Between two oceans and under a row of volcanoes lies an island on which every day has its ceremony. In the south people come to surf, in the middle to walk through terraces that are a thousand years old, and in the north to be alone. Distances are short, but roads are slow: plan two or three places to stay, and not more. From <a href="https://www.wikivoyage.org/">Wikivoyage</a>.',
    characterScores,
    miraboProductImages: photos.slice(0, 5),
  };
});
