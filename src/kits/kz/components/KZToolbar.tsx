import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PictureProps } from '@/kits/common/pictures/PictureProps';
import { useKZTheme } from '../theme/useKZTheme';
import { KZText } from './KZText';

interface KZToolbarProps {
  label?: string;
  Icon: ComponentType<PictureProps>;
  isActive?: boolean;
  testID?: string;
}

/** One entry of a toolbar. */
export function KZToolbar({ label, Icon, isActive, testID }: KZToolbarProps) {
  const { KZComponents, KZPrimitives } = useKZTheme();
  const { KZSize } = KZPrimitives;
  const color = isActive ? KZComponents.KZStyleTextInkAction : KZComponents.KZStyleTextInkSecondary;
  return (
    <View testID={testID} style={styles.entry}>
      <KZText style={[styles.label, { marginRight: KZSize.xs, color }]}>{label}</KZText>
      <View>
        <Icon width={KZSize.lg} height={KZSize.lg} accentColor={color} fillColor={color} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  entry: { width: '100%', flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  label: { flexShrink: 1, textAlign: 'center' },
});
