import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ZNKImage, ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';

interface ProductTileProps {
  width: number;
  icon: ReactNode;
  label: ReactNode;
  onPress: () => void;
}

/** One product of a grid. */
export function ProductTile({ width, icon, label, onPress }: ProductTileProps) {
  return (
    <ZNKTouchableWrapper onPress={onPress}>
      <View style={[styles.tile, { width }]}>
        {icon}
        {label}
      </View>
    </ZNKTouchableWrapper>
  );
}

export const ProductIcon = ({ uri }: { uri: string }) => (
  <ZNKImage source={{ uri }} resizeMode="contain" style={styles.icon} />
);

export const productGridStyles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
  label: { textAlign: 'center' },
});

const styles = StyleSheet.create({
  tile: {
    alignItems: 'center',
    gap: appResources.spacing.xs,
    paddingVertical: appResources.spacing.s,
    paddingHorizontal: appResources.spacing.xxs,
  },
  icon: { width: 24, height: 24 },
});
