import { StyleSheet, View } from 'react-native';
import { ZNKHtmlText, ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';

interface HtmlListItemProps {
  /** Such as "1."; without it the line begins with a dot. */
  number?: string;
  /** HTML. */
  label?: string;
}

export const HtmlListItem = ({ number, label }: HtmlListItemProps) => (
  <View style={styles.line}>
    {number ? (
      <ZNKText style={styles.number}>{number}</ZNKText>
    ) : (
      <View testID="bullet" style={styles.dot} />
    )}
    <View style={styles.label}>
      <ZNKHtmlText
        htmlText={label}
        style={styles.text}
        htmlStyles={{ b: typography.weightMedium }}
      />
    </View>
  </View>
);

const { color, spacing, typography } = appResources;

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'flex-start', marginTop: spacing.xs },
  number: {
    ...typography.uiTiny,
    // On the line of the first words.
    lineHeight: 20,
    color: color.uiDarkPrimary,
    // The texts stay in line when the numbers get a second digit.
    minWidth: 16,
    marginRight: spacing.xxs,
  },
  dot: {
    width: 6,
    height: 6,
    borderRadius: 3,
    marginTop: spacing.xs - 1,
    marginRight: spacing.xs,
    backgroundColor: color.uiDarkSecondary,
  },
  label: { flex: 1 },
  text: { ...typography.uiSmall, lineHeight: 20, color: color.uiDarkNeutral },
});
