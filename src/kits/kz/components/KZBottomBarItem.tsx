import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PictureProps } from '@/kits/common/pictures/PictureProps';
import { useKZTheme } from '../theme/useKZTheme';
import { KZText } from './KZText';

/** As high as the bar's indicator, which lies over it. */
export const INDICATOR_HEIGHT = 3;

export interface KZBottomBarItemProps {
  label: string;
  Icon: ComponentType<PictureProps>;
  width?: number;
  isActive: boolean;
  testID?: string;
}

export function KZBottomBarItem({ label, Icon, width, isActive, testID }: KZBottomBarItemProps) {
  const { KZComponents, KZPrimitives } = useKZTheme();
  const { KZSize, KZTypography } = KZPrimitives;
  const ink = isActive ? KZComponents.KZStyleTextInkAction : KZComponents.KZStyleTextInkSecondary;
  return (
    <View
      testID={testID && `${testID}-item`}
      style={[styles.item, { width, paddingTop: KZSize.xs, paddingBottom: KZSize.sm }]}
    >
      <Icon width={KZSize.xl} height={KZSize.xl} accentColor={ink} fillColor={ink} />
      <KZText
        style={[
          KZTypography.uiSmall,
          styles.label,
          { fontWeight: '600', color: ink, marginTop: KZSize.xs },
        ]}
      >
        {label}
      </KZText>
    </View>
  );
}

const styles = StyleSheet.create({
  item: {
    alignItems: 'center',
    minWidth: 75,
    maxWidth: '100%',
    borderTopWidth: INDICATOR_HEIGHT,
    borderTopColor: 'transparent',
  },
  label: { maxWidth: '100%', textAlign: 'center' },
});
