import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { sorvaneColors } from './sorvaneColors';

interface MaintenanceBannerProps {
  titleKey: string;
  descriptionKey: string;
  /** The texts by key. */
  otherChannelMaintenanceCRText?: Record<string, string | undefined>;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Says which ways of contact are closed for now. */
export function MaintenanceBanner({
  titleKey,
  descriptionKey,
  otherChannelMaintenanceCRText = {},
  containerStyle,
}: MaintenanceBannerProps) {
  return (
    <View testID="frame-maintenance" style={[styles.frame, containerStyle]}>
      <View style={styles.row}>
        <ZNKText
          variant={ZNKText.VARIANT.UI_TINY}
          testID="label-title-maintenance"
          style={styles.title}
        >
          {otherChannelMaintenanceCRText[titleKey] ?? ''}
        </ZNKText>
      </View>
      <ZNKText variant={ZNKText.VARIANT.UI_SMALL} testID="label-desc-maintenance">
        {otherChannelMaintenanceCRText[descriptionKey] ?? ''}
      </ZNKText>
    </View>
  );
}

const { border, color, spacing, typography } = appResources;
const styles = StyleSheet.create({
  frame: {
    backgroundColor: color.uiYellowLight,
    borderColor: color.uiYellowPrimary,
    borderWidth: border.width.thin,
    borderRadius: border.radius.default,
    padding: spacing.s,
    marginTop: spacing.xs,
    marginBottom: 0,
  },
  row: { flexDirection: 'row', marginBottom: spacing.xxs },
  title: { ...typography.weightBold, flexShrink: 1, color: sorvaneColors.sorvaneOrangeColor },
});
