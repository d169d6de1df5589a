/*
 * Shows two maps: one with selectable places and one that only reacts to a press as a whole.
 * Pressing a marker stores its index, and the markers are then rebuilt with a different look,
 * order and id. The button below reaches the map through a ref and asks it to fit all places. The
 * second map counts its presses in its label.
 */
import { useRef, useState } from 'react';
import { Button, StyleSheet, Text, View } from 'react-native';
import { MarkerMapView } from '@/shared/map/MarkerMapView';
import type { MarkerMapHandle } from '@/shared/map/MarkerMapViewProps';
import { Sample } from '../Sample';

/**
 * The same point as the first place, so the map opens centred on the marker that is selected at
 * the start.
 */
const ground = { latitude: -8.7184, longitude: 115.1686 };
const places = [
  { name: 'Kuta Beach', latitude: -8.7184, longitude: 115.1686 },
  { name: 'Waterbom', latitude: -8.7286, longitude: 115.1693 },
  { name: 'Legian Market with a long name', latitude: -8.7053, longitude: 115.1703 },
  { name: 'Airport', latitude: -8.7467, longitude: 115.1668 },
];

export default function MarkerMapSamples() {
  // Null until the map is mounted, hence the optional call in the button's handler.
  const map = useRef<MarkerMapHandle>(null);
  const [selected, setSelected] = useState(0);
  const [presses, setPresses] = useState(0);
  // The name is taken out so that only coordinates are spread. The id contains the selected state:
  // choosing Waterbom turns "Waterbom false" into "Waterbom true" and "Kuta Beach true" into "Kuta
  // Beach false". Whatever keys markers by id sees these two as new, while the others keep their
  // identity.
  const markers = places.map(({ name, ...place }, index) => ({
    ...place,
    id: `${name} ${index === selected}`,
    label: name,
    isOnTop: index === selected,
    onPress: () => setSelected(index),
    view: (
      <View style={[styles.marker, index === selected && styles.selected]}>
        <Text numberOfLines={2}>{name}</Text>
      </View>
    ),
  }));
  return (
    <>
      <Sample label="places to choose from">
        <MarkerMapView
          ref={map}
          label="Places"
          region={{ ...ground, latitudeDelta: 0.017481, longitudeDelta: 0.014704 }}
          markers={markers}
          markerPadding={{ top: 65, left: 32, right: 32, bottom: 32 }}
          style={styles.large}
        />
        <Button title="All places" onPress={() => map.current?.fitMapToMarkers(places)} />
      </Sample>
      <Sample label={`a country, which opens a page: pressed ${presses} times`}>
        <MarkerMapView
          label="Map of Japan"
          region={{ latitude: 36.2, longitude: 138.25, latitudeDelta: 0, longitudeDelta: 0 }}
          markers={[{ id: 'tokyo', latitude: 35.68, longitude: 139.76, view: <Text>Tokyo</Text> }]}
          isInteractive={false}
          onPress={() => setPresses((count) => count + 1)}
          style={styles.small}
        />
      </Sample>
    </>
  );
}

/**
 * The selected style comes later in the style array, so its width of 110 replaces the marker's
 * 100.
 */
const styles = StyleSheet.create({
  large: { height: 320 },
  small: { width: 150, height: 150, borderRadius: 6 },
  marker: { width: 100, padding: 8, borderRadius: 6, backgroundColor: 'white' },
  selected: { width: 110, backgroundColor: '#9fd3ff' },
});
