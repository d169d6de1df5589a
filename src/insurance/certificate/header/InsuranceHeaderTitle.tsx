/*
 * Stacks a title and an optional smaller line below it, centred except on Android, where both
 * start at the left. Both the screen's header and its copy for pictures use it, so a change here
 * shows in both. Each text is cut after one line.
 */
import { StyleSheet, View } from 'react-native';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { isAndroid } from '@/platform/operatingSystem';

interface InsuranceHeaderTitleProps {
  title?: string;
  subtitle?: string;
}

/** A product in a header, over the booking or the policy that it belongs to. */
export const InsuranceHeaderTitle = ({ title, subtitle }: InsuranceHeaderTitleProps) => (
  <View style={[styles.lines, isAndroid() && styles.linesOnAndroid]}>
    <ZNKText
      variant="title-2"
      accessibilityRole={title ? 'header' : undefined}
      numberOfLines={1}
      style={styles.text}
    >
      {title}
    </ZNKText>
    {subtitle ? (
      <ZNKText
        variant="caption-tiny"
        numberOfLines={1}
        style={[styles.text, styles.subtitle, isAndroid() && styles.subtitleOnAndroid]}
      >
        {subtitle}
      </ZNKText>
    ) : null}
  </View>
);

const { color, spacing } = appResources;

/**
 * `flexShrink` lets a long title give way to its neighbours in a row, so that it is cut and
 * doesn't push them aside.
 */
const styles = StyleSheet.create({
  lines: { flexShrink: 1, alignItems: 'center' },
  linesOnAndroid: { alignItems: 'flex-start' },
  text: { color: color.uiLightPrimary, textAlign: 'center' },
  subtitle: { marginTop: 2 },
  subtitleOnAndroid: { marginTop: spacing.xxs },
});
