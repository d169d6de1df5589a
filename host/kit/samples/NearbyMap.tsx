/*
 * Draws the nearby map around one landmark, with inert navigation and a query client supplied from
 * outside. The map doesn't set its own height: it calls back to grow or shrink, and the sample
 * answers with a new height.
 */
import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { QueryClientProvider } from '@tanstack/react-query';
import { type ContextType, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { createQueryClient } from '@/shared/queries/queryClient';
import { NearbyMap } from '@/vacation/map/NearbyMap';
import { inertNavigation, inertRoute } from '@/view-description/registry/inertNavigation';
import { Sample } from '../Sample';

/**
 * Created outside the component, so its cache outlives renders and remounts of the sample.
 */
const client = createQueryClient();

const temple = { name: 'Tanah Lot Temple', location: { lat: -8.621, lon: 115.087 } };

export default function NearbyMapSamples() {
  // Switches between 480 and 640. The map has to be given the new value, or its callbacks would
  // have no visible effect.
  const [mapHeight, setMapHeight] = useState(480);
  return (
    <NavigationContext value={inertNavigation as unknown as ContextType<typeof NavigationContext>}>
      <NavigationRouteContext value={inertRoute}>
        <QueryClientProvider client={client}>
          <Sample label="a map that grows when it is pressed">
            <View style={styles.page}>
              <NearbyMap
                landmarkId="200"
                data={temple}
                mapHeight={mapHeight}
                isStandaloneMap={false}
                onEnlargeMap={() => setMapHeight(640)}
                onDwindleMap={() => setMapHeight(480)}
              />
            </View>
          </Sample>
        </QueryClientProvider>
      </NavigationRouteContext>
    </NavigationContext>
  );
}

const styles = StyleSheet.create({
  /** As wide as a screen, whatever the samples keep free at their sides. */
  page: { marginHorizontal: -16 },
});
