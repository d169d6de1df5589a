import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { ZNKText } from '@/kits/znk';
import { ZNKTimeUtil } from '@/kits/znk/support/ZNKTimeUtil';
import { appResources } from '@/kits/znk/theme/appResources';
import type { Numeric } from '../MerchandisingSection';
import { useCountdownTimer } from './useCountdownTimer';

export interface CountdownDisplayProps {
  /** Milliseconds since the epoch. Without it nothing is drawn. */
  endTimestamp?: Numeric;
  countdownBoxColor?: string;
  countdownTextColor?: string;
  /** Called once, when the time is over. */
  onTimerEnd?: () => void;
}

/** What remains until an instant, as hours, minutes and seconds in three boxes. */
export function CountdownBoxes({
  endTimestamp,
  countdownBoxColor,
  countdownTextColor,
  subtitle,
  onTimerEnd,
}: CountdownDisplayProps & { subtitle?: string }) {
  const { remaining, hasEnded } = useCountdownTimer(endTimestamp, onTimerEnd);
  if (!remaining) return null;

  const { day, hrs, min, sec } = remaining;
  const numbers = [24 * day + hrs, min, sec].map(ZNKTimeUtil.padNumber);
  const backgroundColor = hasEnded
    ? appResources.color.uiDarkSecondary
    : countdownBoxColor || appResources.color.uiDarkPrimary;
  const color = (!hasEnded && countdownTextColor) || appResources.color.uiLightPrimary;
  return (
    <View>
      {subtitle ? (
        <ZNKText variant="ui-tiny" ink="secondary" style={styles.subtitle}>
          {subtitle}
        </ZNKText>
      ) : null}
      <View
        accessible
        accessibilityRole="timer"
        accessibilityLabel={numbers.join(':')}
        style={styles.row}
      >
        {numbers.map((number, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: hours, minutes and seconds keep their places.
          <Fragment key={place}>
            {place > 0 && <ZNKText style={[styles.colon, { color: backgroundColor }]}>:</ZNKText>}
            <View style={[styles.box, { backgroundColor }]}>
              <ZNKText variant="ui-tiny" numberOfLines={1} style={[styles.number, { color }]}>
                {number}
              </ZNKText>
            </View>
          </Fragment>
        ))}
      </View>
    </View>
  );
}

const { spacing, border } = appResources;

const styles = StyleSheet.create({
  subtitle: { marginTop: spacing.xs },
  row: { flexDirection: 'row', alignItems: 'center', marginTop: spacing.xxs },
  box: { minWidth: 25, padding: spacing.xxs, borderRadius: border.radius.default },
  number: { textAlign: 'center' },
  colon: { marginHorizontal: spacing.xxs / 2 },
});
