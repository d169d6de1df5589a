import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { appResources } from '@/kits/znk/theme/appResources';
import { NativeMerchandisingView } from '@/merchandising/NativeMerchandisingView';
import { isiOS } from '@/platform/operatingSystem';
import type { ExploreMerchandising } from '../exploreItems';

/** What the host offers above a list. What follows overlaps its lower end, once there is something to overlap. */
export function MerchandisingBanner({ storefront, pageName, marginTop }: ExploreMerchandising) {
  const [height, setHeight] = useState(0);
  if (!storefront || !pageName) return null;
  return (
    <View
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      style={height > 0 && styles.overlapped}
    >
      <NativeMerchandisingView
        storefront={storefront}
        pageName={pageName}
        skeletonCount={1}
        style={[styles.view, { marginTop: (isiOS() ? marginTop?.ios : marginTop?.android) ?? 0 }]}
      />
    </View>
  );
}

const { color, spacing } = appResources;
const styles = StyleSheet.create({
  overlapped: { marginBottom: -spacing.m },
  view: { backgroundColor: color.uiDarkPrimary },
});
