import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ChoiceMark } from '@/insurance/life-health/ChoiceMark';
import type { OccupationOption } from '@/insurance/life-health/termLife/termLifeForm';
import { ZNKImage, ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';

interface TermLifeOccupationOptionProps extends Omit<OccupationOption, 'description'> {
  selected: boolean;
  onSelect: (value: OccupationOption['value']) => void;
  style?: StyleProp<ViewStyle>;
}

export const TermLifeOccupationOption = ({
  value,
  label,
  icon,
  selected,
  onSelect,
  style,
}: TermLifeOccupationOptionProps) => (
  <ZNKTouchableWrapper
    accessibilityRole="radio"
    accessibilityState={{ checked: selected }}
    onPress={() => onSelect(value)}
  >
    <View style={[styles.tile, style]}>
      <View style={styles.frame}>
        <ZNKImage source={{ uri: icon }} resizeMode="contain" style={styles.picture} />
      </View>
      <View style={styles.row}>
        <ChoiceMark isChosen={selected} />
        <ZNKText variant="ui-small" style={styles.label}>
          {label}
        </ZNKText>
      </View>
    </View>
  </ZNKTouchableWrapper>
);

const { border, color, spacing } = appResources;

const styles = StyleSheet.create({
  tile: { marginBottom: spacing.xs, backgroundColor: color.uiLightPrimary },
  frame: { height: 80, overflow: 'hidden', borderRadius: border.radius.default },
  picture: { height: 80 },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs, paddingVertical: spacing.xs },
  label: { flex: 1, color: color.uiDarkNeutral },
});
