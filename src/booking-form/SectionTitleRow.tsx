import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';

const { color, spacing, typography } = appResources;

interface SectionTitleRowProps {
  title?: string;
  /** Marks the title with a red star. */
  required?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The title above a section of the form. */
export const SectionTitleRow = ({ title, required = false, style }: SectionTitleRowProps) => (
  <View style={[styles.row, style]}>
    <ZNKText accessibilityRole="header" style={styles.title}>
      {title}
    </ZNKText>
    {required && <ZNKText style={styles.star}>*</ZNKText>}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginHorizontal: spacing.xs, marginBottom: spacing.xs },
  title: { ...typography.title2, flexShrink: 1, color: color.uiDarkPrimary },
  star: { ...typography.title2, color: color.uiRedSecondary },
});
