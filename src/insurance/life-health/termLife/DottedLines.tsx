import { StyleSheet, View } from 'react-native';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';

/** Plain texts, each behind a dot. */
export const DottedLines = ({ lines = [] }: { lines?: readonly string[] }) => (
  <View style={styles.lines}>
    {lines.map((line, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: the same text may come twice
      <View key={index} style={styles.line}>
        <ZNKText variant="ui-tiny" style={[styles.ink, styles.dot]}>
          •
        </ZNKText>
        <ZNKText variant="ui-tiny" style={[styles.ink, styles.text]}>
          {line}
        </ZNKText>
      </View>
    ))}
  </View>
);

const { color, spacing } = appResources;

const styles = StyleSheet.create({
  lines: { gap: spacing.xs },
  line: { flexDirection: 'row', gap: spacing.xxs },
  ink: { color: color.uiDarkSecondary },
  dot: { minWidth: 8 },
  text: { flex: 1 },
});
