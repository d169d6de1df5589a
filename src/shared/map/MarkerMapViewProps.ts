import type { ReactNode, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface MapPoint {
  latitude: number;
  longitude: number;
}

/** A part of the world: its middle, and how many degrees of it show. */
export interface MapRegion extends MapPoint {
  /** 0 shows a whole country. */
  latitudeDelta: number;
  longitudeDelta: number;
}

export interface MapMarker extends MapPoint {
  /** A marker is drawn once. To have it drawn anew, as for a selection, give it another id. */
  id: string;
  /** Stands on the marker's place with the middle of its lower edge. */
  view: ReactNode;
  /** What screen readers call the marker. */
  label?: string;
  /** Whether it covers the markers around it. */
  isOnTop?: boolean;
  onPress?: () => void;
}

export interface MarkerMapHandle {
  /** Moves the map to a region, so that all of it shows. */
  animateToRegion(region: MapRegion): void;
  /** Moves the map so that all of these points show, with `markerPadding` around them. */
  fitMapToMarkers(points: MapPoint[]): void;
}

export interface MarkerMapViewProps {
  ref?: Ref<MarkerMapHandle>;
  /** What screen readers call the map. */
  label?: string;
  /** Where the map begins. It goes to another region when one is given. */
  region: MapRegion;
  markers?: MapMarker[];
  /** Room at the edges that other things cover. */
  markerPadding?: Record<'top' | 'left' | 'right' | 'bottom', number>;
  /** Whether fingers move the map; else they scroll the page under it. */
  isInteractive?: boolean;
  /** For a map that fingers don't move: a press anywhere on it. */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

export const NO_PADDING = { top: 0, left: 0, right: 0, bottom: 0 };

/** Degrees that hold a country of middling size. */
const COUNTRY_SPAN = 15;

/** Degrees around a single point: some streets. */
const STREETS_SPAN = 0.015;

export const hasPlace = ({ latitude, longitude }: MapPoint): boolean =>
  Number.isFinite(latitude) && Number.isFinite(longitude);

export const withSpan = (region: MapRegion): MapRegion => ({
  ...region,
  latitudeDelta: region.latitudeDelta || COUNTRY_SPAN,
  longitudeDelta: region.longitudeDelta || COUNTRY_SPAN,
});

/** Points that are one place leave open how near to go, so some streets around it are shown. */
export function getPointsToShow(points: MapPoint[]): MapPoint[] {
  const places = points.filter(hasPlace);
  const [first] = places;
  const isOnePlace = places.every(
    ({ latitude, longitude }) => latitude === first.latitude && longitude === first.longitude,
  );
  if (!first || !isOnePlace) return places;
  return [-STREETS_SPAN / 2, STREETS_SPAN / 2].map((distance) => ({
    latitude: first.latitude + distance,
    longitude: first.longitude + distance,
  }));
}
