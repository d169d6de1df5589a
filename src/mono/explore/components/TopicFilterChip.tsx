import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { PressArea } from '@/kits/common/press/PressArea';
import { ZNKImage, ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import type { TopicFilter } from '../exploreItems';

interface TopicFilterChipProps extends Omit<TopicFilter, 'position'> {
  isSelected?: boolean;
  onPress: (topic: Pick<TopicFilter, 'label' | 'value'>) => void;
  style?: StyleProp<ViewStyle>;
}

/** A topic that can be chosen. One with a link leads elsewhere, and is set apart from the others. */
export function TopicFilterChip({
  label,
  value,
  image,
  deeplink,
  isSelected = false,
  onPress,
  style,
}: TopicFilterChipProps) {
  const chip = (
    <PressArea
      accessibilityRole="button"
      accessibilityState={deeplink ? undefined : { selected: isSelected }}
      onPress={() => onPress({ label, value })}
      style={[
        styles.chip,
        deeplink ? styles.link : styles.round,
        isSelected && styles.selected,
        style,
      ]}
    >
      {deeplink && image && <ZNKImage source={{ uri: image }} style={styles.image} />}
      <ZNKText variant="ui-small" ink="white" numberOfLines={1} style={styles.label}>
        {label}
      </ZNKText>
    </PressArea>
  );
  return deeplink ? <View style={styles.apart}>{chip}</View> : chip;
}

const { border, color, spacing, typography } = appResources;
const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    marginLeft: spacing.m,
    paddingHorizontal: spacing.s,
    paddingVertical: spacing.xs,
    backgroundColor: color.uiDarkNeutral,
  },
  round: { borderRadius: 100 },
  link: { borderRadius: border.radius.default, marginRight: spacing.m },
  selected: { backgroundColor: color.uiBluePrimary },
  image: { width: 16, height: 16, marginRight: spacing.xxs },
  label: { ...typography.weightMedium, flexShrink: 1 },
  apart: { borderRightWidth: 1, borderColor: color.uiLightSecondary },
});
