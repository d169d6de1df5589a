import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import { View } from 'react-native';
import MapView, { Marker } from 'react-native-maps';
import { useIsSeen } from '@/platform/useIsSeen';
import {
  getPointsToShow,
  hasPlace,
  type MapMarker,
  type MapRegion,
  type MarkerMapViewProps,
  NO_PADDING,
  withSpan,
} from './MarkerMapViewProps';

/** A plain map with markers of the caller's own. Without a place to show it stays empty. */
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
  const map = useRef<MapView>(null);
  useImperativeHandle(ref, () => ({
    animateToRegion: (target) => moveTo(map.current, target),
    fitMapToMarkers(points) {
      const coordinates = getPointsToShow(points);
      if (coordinates.length === 0) return;
      map.current?.fitToCoordinates(coordinates, { edgePadding: markerPadding, animated: true });
    },
  }));

  const { latitude, longitude, latitudeDelta, longitudeDelta } = region;
  const isFirst = useRef(true);
  useEffect(() => {
    const target = { latitude, longitude, latitudeDelta, longitudeDelta };
    if (!isFirst.current) moveTo(map.current, target);
    isFirst.current = false;
  }, [latitude, longitude, latitudeDelta, longitudeDelta]);

  if (!hasPlace(region)) return <View style={style} />;
  return (
    <MapView
      ref={map}
      style={style}
      initialRegion={withSpan(region)}
      scrollEnabled={isInteractive}
      zoomEnabled={isInteractive}
      zoomTapEnabled={isInteractive}
      rotateEnabled={isInteractive}
      pitchEnabled={isInteractive}
      zoomControlEnabled={false}
      toolbarEnabled={false}
      showsMyLocationButton={false}
      showsTraffic={false}
      showsIndoors={false}
      showsBuildings={false}
      showsPointsOfInterests={false}
      moveOnMarkerPress={false}
      accessibilityLabel={label}
      onPress={isInteractive || !onPress ? undefined : () => onPress()}
    >
      {markers.filter(hasPlace).map((marker) => (
        <DrawnMarker key={marker.id} {...marker} />
      ))}
    </MapView>
  );
}

/** Apple's map ignores how near a camera is, so every move is one to a region. */
function moveTo(map: MapView | null, target: MapRegion): void {
  if (hasPlace(target)) map?.animateToRegion(withSpan(target));
}

/** A phone draws a marker as a picture of its view, and again and again unless it is told to stop. */
function DrawnMarker({ view, latitude, longitude, label, isOnTop, onPress }: MapMarker) {
  const isDrawn = useIsSeen();
  const [height, setHeight] = useState(0);
  return (
    <Marker
      coordinate={{ latitude, longitude }}
      anchor={{ x: 0.5, y: 1 }}
      // Apple's map knows no anchor.
      centerOffset={{ x: 0, y: -height / 2 }}
      zIndex={isOnTop ? 1 : 0}
      tracksViewChanges={!isDrawn}
      accessibilityLabel={label}
      stopPropagation
      onPress={onPress && (() => onPress())}
    >
      <View onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>{view}</View>
    </Marker>
  );
}
