/** A country, a region or a city that the backend knows. */
export interface Place {
  /**
   * The number of the row as text, so it has to be compared with a string.
   */
  geoId: string;
  name: string;
  geoType: 'COUNTRY' | 'REGION' | 'CITY';
  country: string;
  /** Where it belongs, the nearest first. */
  parents: string[];
  image: string;
  latitude: number;
  longitude: number;
}

/** Something to see, in one of the places. */
export interface Landmark {
  landmarkId: string;
  name: string;
  /**
   * Names the one place the landmark is listed under: the rice terraces belong to Ubud, 103, and
   * not to Bali, 100, as well.
   */
  geoId: string;
  /** Landmarks with the same tag are alike. */
  tags: string[];
  /** Some have none. */
  images: string[];
  latitude: number;
  longitude: number;
}

/**
 * Takes the bare name of a file; folder and ending are added here, so the rows must not contain
 * them.
 */
const picture = (name: string) => `/host/pictures/${name}.jpg`;

type PlaceRow = [
  id: number,
  name: string,
  geoType: Place['geoType'],
  parents: string,
  image: string,
  latitude: number,
  longitude: number,
];

/**
 * Parents are written from the nearest to the farthest, because the last one is taken for the
 * country.
 */
const placeRows: PlaceRow[] = [
  [100, 'Bali', 'REGION', 'Indonesia', 'terraces', -8.65, 115.13],
  [101, 'Jakarta', 'CITY', 'Indonesia', 'city', -6.2, 106.82],
  [102, 'Yogyakarta', 'CITY', 'Java, Indonesia', 'temple', -7.8, 110.37],
  [103, 'Ubud', 'CITY', 'Bali, Indonesia', 'terraces', -8.51, 115.26],
  [104, 'Labuan Bajo', 'CITY', 'Flores, Indonesia', 'bay', -8.49, 119.89],
  [105, 'Malang', 'CITY', 'Java, Indonesia', 'volcano', -7.98, 112.63],
  [110, 'Bangkok', 'CITY', 'Thailand', 'temple', 13.75, 100.5],
  [111, 'Phuket', 'CITY', 'Thailand', 'beach', 7.88, 98.39],
  [120, 'Tokyo', 'CITY', 'Japan', 'fuji', 35.68, 139.69],
  [130, 'Hoi An', 'CITY', 'Quang Nam, Vietnam', 'lanterns', 15.88, 108.33],
  [131, 'Ha Long', 'CITY', 'Quang Ninh, Vietnam', 'bay', 20.95, 107.07],
  [140, 'Singapore', 'CITY', 'Singapore', 'city', 1.29, 103.85],
  [190, 'Indonesia', 'COUNTRY', 'Southeast Asia', 'volcano', -2.5, 118],
];

export const places: Place[] = placeRows.map(
  ([id, name, geoType, parentNames, image, latitude, longitude]) => {
    // 'Java, Indonesia' becomes two parents, and Malang gets the country Indonesia. The row of
    // Indonesia itself ends in Southeast Asia, so a COUNTRY takes its own name instead. The
    // fallback to the name is there for the type of at(), as split with this separator gives at
    // least one piece.
    const parents = parentNames.split(', ');
    return {
      geoId: String(id),
      name,
      geoType,
      country: geoType === 'COUNTRY' ? name : (parents.at(-1) ?? name),
      parents,
      image: picture(image),
      latitude,
      longitude,
    };
  },
);

type LandmarkRow = [
  id: number,
  name: string,
  geoId: number,
  tags: string,
  images: string,
  latitude: number,
  longitude: number,
];

/**
 * The third value has to be the id of a row in placeRows, or findPlace finds nothing for the
 * landmark.
 */
const landmarkRows: LandmarkRow[] = [
  [200, 'Tanah Lot Temple', 100, 'Temple, Sunset', 'temple, beach, terraces', -8.621, 115.087],
  [201, 'Uluwatu Temple', 100, 'Temple, Sunset', 'beach, temple', -8.829, 115.085],
  [202, 'Tegallalang Rice Terraces', 103, 'Nature', 'terraces', -8.431, 115.279],
  [203, 'Mount Batur', 100, 'Nature, Sunrise', 'volcano, terraces', -8.242, 115.375],
  [210, 'National Museum', 101, 'Museum', 'city', -6.176, 106.822],
  [211, 'Textile Museum', 101, 'Museum', '', -6.188, 106.81],
  [220, 'Borobudur', 102, 'Temple, Sunrise', 'temple, volcano', -7.608, 110.204],
];

/**
 * Splitting an empty text gives one empty piece. The filter drops it, so a landmark without images
 * gets an empty list and not the path of a nameless picture.
 */
const splitList = (text: string) => text.split(', ').filter(Boolean);

/**
 * Images are split first and then turned into paths, so 'temple, volcano' gives two addresses in
 * that order.
 */
export const landmarks: Landmark[] = landmarkRows.map(
  ([id, name, geoId, tags, images, latitude, longitude]) => ({
    landmarkId: String(id),
    name,
    geoId: String(geoId),
    tags: splitList(tags),
    images: splitList(images).map(picture),
    latitude,
    longitude,
  }),
);

/**
 * Gives undefined for an unknown id and also for a missing one, since each place has an id.
 */
export const findPlace = (geoId: string | undefined) =>
  places.find((place) => place.geoId === geoId);
