/** A place on a map as the backend and links write it. */
export interface GeoPoint {
  lat: number | string;
  lon: number | string;
}
