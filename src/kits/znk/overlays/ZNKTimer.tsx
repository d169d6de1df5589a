import { useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useLatest } from '@/platform/useLatest';
import { ZNKCardView } from '../controls/ZNKCardView';
import { ZNKText } from '../controls/ZNKText';
import { ZNKTimeUtil } from '../support/ZNKTimeUtil';
import { R } from '../theme/R';
import { useTheme } from '../theme/ThemeContext';
import { timerLabels } from './timerLabels';
import { timerUtils } from './timerUtils';

const { spacing, border } = R;

const SECOND = 1000;

/** Hours, minutes and seconds, or days, hours and minutes. */
const TYPE = { HMS: 'HMS', DHM: 'DHM' } as const;

const secondsUntil = (end: number) => timerUtils.calculateRemainingTime(end).remaining;

/** The seconds left, which are read from the clock each time when the application comes to the front. */
function useCountdown(endTimestamp: number | undefined, isAppFocused: boolean): number {
  const latestEnd = useLatest(endTimestamp);
  const [count, setCount] = useState(() => (endTimestamp ? secondsUntil(endTimestamp) : 0));

  useEffect(() => {
    const end = latestEnd.current;
    if (!isAppFocused || !end) return;
    let left = secondsUntil(end);
    setCount(left);
    if (left === 0) return;
    const tick = setInterval(() => {
      left -= 1;
      setCount(left);
      if (left === 0) clearInterval(tick);
    }, SECOND);
    return () => clearInterval(tick);
  }, [isAppFocused, latestEnd]);

  return count;
}

export interface ZNKTimerProps {
  /** The instant at which nothing is left, in milliseconds. */
  endTimestamp?: number;
  type?: keyof typeof TYPE;
  withLabel?: boolean;
  /** The language of the labels. */
  locale?: string;
  /** The timer rests while this is false. */
  isAppFocused?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function ZNKTimer({
  endTimestamp,
  type = TYPE.HMS,
  withLabel = false,
  locale = 'en',
  isAppFocused = true,
  style,
}: ZNKTimerProps) {
  const theme = useTheme();
  const count = useCountdown(endTimestamp, isAppFocused);
  const { day, hrs, hrsWithoutDay, min, sec } = timerUtils.convertSecondsToDisplayTime(count);
  const hasSeconds = type === TYPE.HMS;
  const numbers = hasSeconds ? [hrsWithoutDay, min, sec] : [day, hrs, min];
  const labelRows = timerLabels[hasSeconds ? TYPE.HMS : TYPE.DHM];
  const labels = labelRows[locale] ?? labelRows.en;

  return (
    <View
      accessible
      accessibilityRole="timer"
      accessibilityLabel={numbers.map((number, box) => `${number} ${labels[box]}`).join(', ')}
      style={[styles.row, style]}
    >
      {numbers.map((number, box) => (
        <ZNKCardView key={labels[box]} style={styles.card}>
          <View style={[styles.box, { backgroundColor: theme.lightPrimary }]}>
            <ZNKText style={[R.typography.title3, styles.number, { color: theme.darkPrimary }]}>
              {ZNKTimeUtil.padNumber(number)}
            </ZNKText>
            {withLabel && (
              <View style={[styles.strip, { backgroundColor: theme.lightStain }]}>
                <ZNKText
                  variant="caption-tiny"
                  numberOfLines={1}
                  style={[styles.label, { color: theme.darkNeutral }]}
                >
                  {labels[box]}
                </ZNKText>
              </View>
            )}
          </View>
        </ZNKCardView>
      ))}
    </View>
  );
}

ZNKTimer.TYPE = TYPE;

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  card: { marginRight: spacing.xs },
  box: { alignItems: 'center', borderRadius: border.radius.default },
  number: { margin: spacing.xs },
  strip: {
    alignSelf: 'stretch',
    alignItems: 'center',
    paddingHorizontal: spacing.xxs,
    borderBottomLeftRadius: border.radius.default,
    borderBottomRightRadius: border.radius.default,
  },
  /** A browser would cut the marks above Thai letters, which are higher than the line. */
  label: { overflow: 'visible' },
});
