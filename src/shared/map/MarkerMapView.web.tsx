import {
  divIcon,
  type LatLngBoundsLiteral,
  type Map as LeafletMap,
  type Marker,
  map,
  marker,
} from 'leaflet';
import { useEffect, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { createPortal } from '@/kits/common/createPortal';
import { appResources } from '@/kits/znk/theme/appResources';
import {
  getPointsToShow,
  hasPlace,
  type MapMarker,
  type MapPoint,
  type MapRegion,
  type MarkerMapViewProps,
  NO_PADDING,
  withSpan,
} from './MarkerMapViewProps';

/** What the library needs to lay itself out; it draws nothing else here that a style sheet would change. */
const RULES = `
.leaflet-pane, .leaflet-marker-icon { position: absolute; left: 0; top: 0; }
.leaflet-zoom-animated { transform-origin: 0 0; }
.leaflet-touch-drag.leaflet-touch-zoom { touch-action: none; }
`;

const GESTURES = ['dragging', 'touchZoom', 'doubleClickZoom', 'boxZoom', 'keyboard'] as const;

/** Seconds of a move. */
const MOVE_TIME = 0.5;

/** Milliseconds after a drag in which a browser still reports a press on what was dragged. */
const DRAG_ECHO = 50;

const toOptions = ({ top, left, right, bottom }: typeof NO_PADDING) => ({
  paddingTopLeft: [left, top] as [number, number],
  paddingBottomRight: [right, bottom] as [number, number],
});

const toBounds = (points: MapPoint[]): LatLngBoundsLiteral =>
  points.map(({ latitude, longitude }) => [latitude, longitude]);

function getCorners(region: MapRegion): MapPoint[] {
  const { latitude, longitude, latitudeDelta, longitudeDelta } = withSpan(region);
  return [-0.5, 0.5].map((share) => ({
    latitude: latitude + share * latitudeDelta,
    longitude: longitude + share * longitudeDelta,
  }));
}

/** A page that is covered by another has none, and the library can't reckon with that. */
const hasSize = (ground: HTMLElement | null) => Boolean(ground?.clientWidth && ground.clientHeight);

/** The markers stand on plain ground: pictures of the world are a service of their own. */
export function MarkerMapView({
  ref,
  region,
  label,
  markers = [],
  markerPadding = NO_PADDING,
  isInteractive = true,
  onPress,
  style,
}: MarkerMapViewProps) {
  const ground = useRef<HTMLElement>(null);
  const [drawnMap, setDrawnMap] = useState<LeafletMap>();
  /** What the map was last told to show, which it shows again when its size changes. */
  const shown = useRef({ points: getCorners(region), padding: NO_PADDING });

  function show(points: MapPoint[], padding = NO_PADDING) {
    if (points.length === 0 || !points.every(hasPlace)) return;
    shown.current = { points, padding };
    if (!hasSize(ground.current)) return;
    drawnMap?.flyToBounds(toBounds(points), { ...toOptions(padding), duration: MOVE_TIME });
  }
  useImperativeHandle(ref, () => ({
    animateToRegion: (target) => show(getCorners(target)),
    fitMapToMarkers: (points) => show(getPointsToShow(points), markerPadding),
  }));

  const isDrawn = hasPlace(region);
  useLayoutEffect(() => {
    if (!isDrawn || !ground.current) return;
    const created = map(ground.current, {
      attributionControl: false,
      zoomControl: false,
      // A wheel scrolls the page.
      scrollWheelZoom: false,
      zoomSnap: 0,
    });
    const showAgain = () => {
      const { points, padding } = shown.current;
      if (!hasSize(ground.current)) return;
      created.invalidateSize({ animate: false });
      created.fitBounds(toBounds(points), { ...toOptions(padding), animate: false });
    };
    showAgain();
    setDrawnMap(created);
    const observer = new ResizeObserver(showAgain);
    observer.observe(ground.current);
    return () => {
      observer.disconnect();
      created.remove();
      // The library forgets to call off the end of a zoom, which would look for what has just been removed.
      Object.assign(created, { _animatingZoom: false });
      setDrawnMap(undefined);
    };
  }, [isDrawn]);

  const { latitude, longitude, latitudeDelta, longitudeDelta } = region;
  // biome-ignore lint/correctness/useExhaustiveDependencies: another region moves the map, another drawing doesn't.
  useEffect(() => show(getCorners(region)), [latitude, longitude, latitudeDelta, longitudeDelta]);

  useEffect(() => {
    if (!drawnMap) return;
    for (const gesture of GESTURES) {
      if (isInteractive) drawnMap[gesture].enable();
      else drawnMap[gesture].disable();
    }
    drawnMap.getContainer().tabIndex = isInteractive ? 0 : -1;
  }, [drawnMap, isInteractive]);

  if (!isDrawn) return <View style={style} />;
  return (
    <View style={[styles.place, style]}>
      <style>{RULES}</style>
      <section ref={ground} aria-label={label} style={{ flex: 1 }} />
      {drawnMap &&
        markers.filter(hasPlace).map(({ id: _, ...each }, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a browser draws changes at once, and a chosen marker keeps the focus.
          <PlacedMarker key={index} drawnMap={drawnMap} {...each} />
        ))}
      {!isInteractive && onPress && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={label}
          onPress={onPress}
          style={StyleSheet.absoluteFill}
        />
      )}
    </View>
  );
}

interface PlacedMarkerProps extends Omit<MapMarker, 'id'> {
  drawnMap: LeafletMap;
}

/** Draws a marker's view into the element that the map moves about. */
function PlacedMarker({
  drawnMap,
  latitude,
  longitude,
  view,
  label,
  isOnTop,
  onPress,
}: PlacedMarkerProps) {
  const [placed, setPlaced] = useState<Marker>();
  const lastDrag = useRef(0);

  useLayoutEffect(() => {
    const icon = divIcon({ className: '', iconSize: [0, 0] });
    const options = { icon, interactive: false, keyboard: false };
    const created = marker([latitude, longitude], options).addTo(drawnMap);
    const noteDrag = () => {
      lastDrag.current = performance.now();
    };
    drawnMap.on('dragend', noteDrag);
    setPlaced(created);
    return () => {
      drawnMap.off('dragend', noteDrag);
      created.remove();
    };
  }, [drawnMap, latitude, longitude]);

  useEffect(() => {
    placed?.setZIndexOffset(isOnTop ? 1000 : 0);
  }, [placed, isOnTop]);

  const element = placed?.getElement();
  if (!element) return null;
  return createPortal(
    <Pressable
      accessibilityRole={onPress && 'button'}
      accessibilityLabel={label}
      disabled={!onPress}
      onPress={() => {
        if (performance.now() - lastDrag.current > DRAG_ECHO) onPress?.();
      }}
      style={styles.marker}
    >
      {view}
    </Pressable>,
    element,
  );
}

const styles = StyleSheet.create({
  /** A stacking order of its own keeps the map's many layers below what covers it. */
  place: { overflow: 'hidden', zIndex: 0, backgroundColor: appResources.color.uiLightNeutral },
  marker: { position: 'absolute', bottom: 0, transform: [{ translateX: '-50%' }] },
});
