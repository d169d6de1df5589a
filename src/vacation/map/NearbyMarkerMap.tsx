import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { RefreshIcon } from '@/kits/common/pictures/RefreshIcon';
import { ZNKButton } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { isAndroid } from '@/platform/operatingSystem';
import { MarkerMapView } from '@/shared/map/MarkerMapView';
import type { MapMarker, MapPoint, MarkerMapHandle } from '@/shared/map/MarkerMapViewProps';
import type { GeoPoint } from '@/vacation/shared/GeoPoint';
import { NearbyMarker } from './NearbyMarker';
import { CENTRE } from './NearbyMarkerIcon';
import type { NearbyItem } from './nearbyRequests';

/** How much of the world shows around a place. */
const SPAN = { latitudeDelta: 0.017481, longitudeDelta: 0.014704 };

/** Degrees around the centre that show when the map goes back to it. */
const CENTRE_MARGIN = 0.005;

/** How many places show at first, beside the centre. */
const FIRST_PLACES = 4;

/** No numbers where there is no point, which the map leaves out. */
const toPoint = (point?: GeoPoint): MapPoint => ({
  latitude: Number(point?.lat),
  longitude: Number(point?.lon),
});

const isSamePoint = (one: MapPoint, other: MapPoint) =>
  one.latitude === other.latitude && one.longitude === other.longitude;

interface NearbyMarkerMapProps {
  centre: GeoPoint;
  /** Of the centre. */
  name?: string;
  height: number;
  isInteractive: boolean;
  /** One page of places; nothing while it loads. */
  places?: NearbyItem[];
  selected?: NearbyItem;
  /** Gets the position on the page. */
  onSelect: (position: number) => void;
  onRecenter: () => void;
  /** Stands at the top, above the button that goes back to the centre. */
  children?: ReactNode;
}

/** Shows the places of a page, and goes where the selected one is. */
export function NearbyMarkerMap({
  centre,
  name,
  height,
  isInteractive,
  places,
  selected,
  onSelect,
  onRecenter,
  children,
}: NearbyMarkerMapProps) {
  const map = useRef<MarkerMapHandle>(null);
  const { width } = useWindowDimensions();
  const centrePoint = toPoint(centre);
  const selectedPoint = selected && toPoint(selected.geoLocation);

  // While others load, the places that were there stay.
  const [shown, setShown] = useState(places ?? []);
  if (places && places !== shown) setShown(places);

  const showSelected = () => {
    if (selectedPoint) map.current?.animateToRegion({ ...selectedPoint, ...SPAN });
  };
  const recenter = () => {
    const corners = [-CENTRE_MARGIN, CENTRE_MARGIN].map((margin) => ({
      latitude: centrePoint.latitude + margin,
      longitude: centrePoint.longitude + margin,
    }));
    map.current?.fitMapToMarkers(corners);
    onRecenter();
  };

  const isNewPage = useRef(true);
  const follow = useEffectEvent(() => {
    if (places && isNewPage.current) {
      const firstPoints = places.slice(0, FIRST_PLACES).map((place) => toPoint(place.geoLocation));
      map.current?.fitMapToMarkers([centrePoint, ...firstPoints, selectedPoint ?? centrePoint]);
    } else {
      showSelected();
    }
    isNewPage.current = !places;
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: the map moves when these change, not at each drawing.
  useEffect(() => follow(), [places, selected]);

  const wasInteractive = useRef(isInteractive);
  const followMode = useEffectEvent(() => {
    if (wasInteractive.current !== isInteractive) showSelected();
    wasInteractive.current = isInteractive;
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: as above.
  useEffect(() => followMode(), [isInteractive]);

  const markers = shown.map((place, position): MapMarker => {
    const point = toPoint(place.geoLocation);
    const isActive = selectedPoint !== undefined && isSamePoint(point, selectedPoint);
    return {
      ...point,
      id: `${place.type} ${place.id} ${isActive}`,
      label: place.name,
      view: <NearbyMarker name={place.name} type={place.type} isActive={isActive} />,
      // Of several at one point, the selected one is to be read.
      isOnTop: place === selected,
      // The selected one stays a button too, or a keyboard would lose its place.
      onPress: () => {
        if (places && !isActive) onSelect(position);
      },
    };
  });
  return (
    <View style={{ width, height }}>
      <MarkerMapView
        ref={map}
        label={getText('vacation_landmark_tab_header_nearby')}
        region={{ ...centrePoint, ...SPAN }}
        markers={[
          {
            ...centrePoint,
            id: CENTRE,
            label: name || getText('vacation_landmark_recenter_map_text'),
            view: <NearbyMarker name={name} type={CENTRE} />,
            onPress: recenter,
          },
          ...markers,
        ]}
        markerPadding={isAndroid() ? ANDROID_PADDING : PADDING}
        isInteractive={isInteractive}
        style={StyleSheet.absoluteFill}
      />
      <View pointerEvents="box-none" style={styles.top}>
        {children}
        <View pointerEvents="box-none" style={styles.recenter}>
          <ZNKButton
            size="small"
            variant="secondary"
            text={getText('vacation_landmark_recenter_map_text')}
            IconStart={RecenterIcon}
            style={appResources.elevation.float}
            onPress={recenter}
          />
        </View>
      </View>
    </View>
  );
}

const { color, spacing } = appResources;

/** What lies over the edges of the map. */
const PADDING = { top: 65, left: 32, right: 32, bottom: 220 };
const ANDROID_PADDING = { ...PADDING, bottom: 180 };

const RecenterIcon = () => <RefreshIcon width={20} height={20} accentColor={color.uiBluePrimary} />;

const styles = StyleSheet.create({
  top: { position: 'absolute', top: 0, left: 0, right: 0 },
  recenter: { flexDirection: 'row', padding: spacing.m },
});
