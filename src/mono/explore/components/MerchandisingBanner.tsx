import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { appResources } from '@/kits/znk/theme/appResources';
import { NativeMerchandisingView } from '@/merchandising/NativeMerchandisingView';
import { isiOS } from '@/platform/operatingSystem';
import type { ExploreMerchandising } from '../exploreItems';

/** What the host offers above a list. What follows overlaps its lower end, unless there is nothing to overlap. */
export function MerchandisingBanner({ storefront, pageName, marginTop }: ExploreMerchandising) {
  const [height, setHeight] = useState<number>();
  if (!storefront || !pageName) return null;
  return (
    <View
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      style={height !== 0 && styles.overlapped}
    >
      <NativeMerchandisingView
        storefront={storefront}
        pageName={pageName}
        skeletonCount={1}
        skeletonStyle={styles.skeleton}
        style={[styles.view, { marginTop: (isiOS() ? marginTop?.ios : marginTop?.android) ?? 0 }]}
      />
    </View>
  );
}

const { color, spacing } = appResources;
const styles = StyleSheet.create({
  overlapped: { marginBottom: -spacing.m },
  /** As high as a banner with the room that merchandising leaves below it. */
  skeleton: { aspectRatio: 2, marginBottom: spacing.xl, overflow: 'hidden' },
  view: { backgroundColor: color.uiDarkPrimary },
});
