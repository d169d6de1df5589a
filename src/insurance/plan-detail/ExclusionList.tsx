import { StyleSheet, View } from 'react-native';
import { CloseIcon } from '@/kits/common/pictures/CloseIcon';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';

/** What an insurance doesn't cover, each behind a cross. */
export const ExclusionList = ({ texts }: { texts: string[] }) =>
  texts.map((text, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: two may say the same.
    <View key={index} testID="notCoveredItem" style={styles.exclusion}>
      <View style={styles.icon}>
        <CloseIcon width={16} height={16} accentColor={color.uiYellowDark} />
      </View>
      <ZNKText style={styles.text}>{text}</ZNKText>
    </View>
  ));

const { color, spacing, typography } = appResources;

const styles = StyleSheet.create({
  exclusion: { flexDirection: 'row', gap: spacing.xs, marginTop: spacing.xs },
  /** On the line of the first words. */
  icon: { paddingTop: 2 },
  text: { ...typography.uiTiny, lineHeight: 20, color: color.uiDarkSecondary, flex: 1 },
});
