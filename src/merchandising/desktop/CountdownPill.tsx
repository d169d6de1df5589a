import { StyleSheet, View } from 'react-native';
import { ClockIcon } from '@/kits/common/pictures/ClockIcon';
import { ZNKText } from '@/kits/znk';
import { ZNKTimeUtil } from '@/kits/znk/support/ZNKTimeUtil';
import { appResources } from '@/kits/znk/theme/appResources';
import type { CountdownDisplayProps } from '../widgets/CountdownBoxes';
import { useCountdownTimer } from '../widgets/useCountdownTimer';

/** What remains of the last day until an instant, in one line. Whole days aren't shown. */
export function CountdownPill({
  endTimestamp,
  countdownBoxColor,
  countdownTextColor,
  onTimerEnd,
}: CountdownDisplayProps) {
  const { remaining, hasEnded } = useCountdownTimer(endTimestamp, onTimerEnd);
  if (!remaining) return null;

  const { hrs, min, sec } = remaining;
  const backgroundColor = hasEnded ? appResources.color.uiDarkSecondary : countdownBoxColor;
  const color = hasEnded ? appResources.color.uiLightPrimary : countdownTextColor || undefined;
  return (
    <View accessible accessibilityRole="timer" style={[styles.pill, { backgroundColor }]}>
      <ClockIcon width={12} height={12} accentColor={color} fillColor={color} />
      <ZNKText variant="ui-small" style={[styles.text, color !== undefined && { color }]}>
        {[hrs, min, sec].map(ZNKTimeUtil.padNumber).join(':')}
      </ZNKText>
    </View>
  );
}

const { spacing } = appResources;

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    marginLeft: spacing.xs,
    paddingHorizontal: spacing.xs,
    borderRadius: 64,
  },
  text: { marginLeft: spacing.xxs },
});
