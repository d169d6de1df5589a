/*
 * Answers the search box for destinations. Places and landmarks are brought into one shape when
 * the module loads, and invented entries are added to them for Bali and for a very long list. Each
 * request then picks a list by its text, and the answer holds one page of it.
 */
import { landmarks, places } from '@host/backend/vacation/places';
import { pageOf, sample } from '@host/sample';
import type {
  GeoSearchItem,
  GeoSearchRequest,
  GeoSearchResult,
} from '@/vacation/search/destinationRequests';

/**
 * The name is encoded so that a space or a slash in it cannot break the path.
 */
const toLink = (kind: string, name: string, id: string) =>
  `quorvanta://destination/${kind}/${encodeURIComponent(name)}/${id}`;

/**
 * Only the first parent and the first tag are taken. Places come before landmarks, and results
 * keep that order.
 */
const known: GeoSearchItem[] = [
  ...places.map(({ geoId, name, geoType, parents: [parentName] }) => ({
    id: geoId,
    name,
    type: geoType,
    parentName,
    deepLink: toLink('geo', name, geoId),
  })),
  ...landmarks.map(({ landmarkId, name, geoId, tags: [tag] }) => ({
    id: landmarkId,
    name,
    tag,
    type: 'LANDMARK',
    parentName: places.find((place) => place.geoId === geoId)?.name,
    deepLink: toLink('landmark', name, landmarkId),
  })),
];

/**
 * The position in this list makes the id: Amed is 300 and Bedugul 301, so a name put in the middle
 * shifts those after it.
 */
const villages =
  'Amed, Bedugul, Candidasa, Canggu, Denpasar, Jimbaran, Kintamani, Kuta, Legian, Lovina, Munduk, Nusa Dua, ' +
  'Nusa Penida, Pemuteran, Sanur, Seminyak, Sidemen, Tabanan, Tulamben, Uluwatu, Umalas';

/** All that a search for Bali finds: 23 places. */
const ofBali: GeoSearchItem[] = [
  ...known.filter(({ name }) => name === 'Bali'),
  { ...known[0], id: '150', name: 'Balikpapan', type: 'CITY', parentName: 'East Kalimantan' },
  ...villages.split(', ').map((name, index) => ({
    id: String(300 + index),
    name: `${name}, Bali`,
    type: 'AREA',
    parentName: 'Bali',
    deepLink: toLink('area', name, '100'),
  })),
];

/** "everywhere" finds 500 places, for whoever wants to scroll. */
const everywhere = Array.from({ length: 500 }, (_, index) => ({
  ...ofBali[index % ofBali.length],
  id: String(1000 + index),
  name: `Everywhere ${index + 1}`,
}));

/**
 * Tries the two special searches first and then looks for the text anywhere in a name, whatever
 * its case. Blank text is part of every name and so finds the whole combined list. The first of
 * ofBali is left out there because known already has Bali.
 */
function find(query: string): GeoSearchItem[] {
  const text = query.trim().toLowerCase();
  // The text has to be a beginning of "bali" with at least three letters: "bal" and "bali" find
  // the list, while "ba" goes on to the ordinary search.
  if ('bali'.startsWith(text) && text.length > 2) return ofBali;
  if (text === 'everywhere') return everywhere;
  return [...known, ...ofBali.slice(1)].filter(({ name }) => name.toLowerCase().includes(text));
}

export default sample<{ data: GeoSearchRequest; answer: GeoSearchResult }>(
  ({ data: { query, page, size } }) => {
    // Pages count from 1: of 23 places at 10 a page, page 2 reaches 20 and promises more, and page
    // 3 reaches 30 and does not.
    const found = find(query);
    return {
      query,
      page: String(page),
      morePage: page * size < found.length,
      geos: pageOf(found, page, size),
    };
  },
);
