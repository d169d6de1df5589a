import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { ZNKText } from '@/kits/znk';
import { ZNKTimeUtil } from '@/kits/znk/support/ZNKTimeUtil';
import { appResources } from '@/kits/znk/theme/appResources';
import type { HorizontalAlignment } from '../MerchandisingSection';
import type { CountdownDisplayProps } from './CountdownBoxes';
import { useCountdownTimer } from './useCountdownTimer';

interface FullBannerCountdownProps extends CountdownDisplayProps {
  /** What the three numbers are called. Without three names nothing is drawn. */
  countdownLabel?: string[];
  /** "DHM" tells days, hours and minutes; anything else hours, minutes and seconds, and no whole days. */
  countdownType?: string;
  horizontalAlignment?: HorizontalAlignment;
}

/** What remains of an offer, as three numbers with their names below them. */
export function FullBannerCountdown({
  endTimestamp,
  countdownLabel,
  countdownType,
  horizontalAlignment = 'LEFT',
  countdownBoxColor = appResources.color.uiDarkPrimary,
  countdownTextColor = appResources.color.uiLightPrimary,
  onTimerEnd,
}: FullBannerCountdownProps) {
  const { remaining, hasEnded } = useCountdownTimer(endTimestamp, onTimerEnd);
  if (!remaining || !Array.isArray(countdownLabel) || countdownLabel.length !== 3) return null;

  const { day, hrs, min, sec } = remaining;
  const numbers = countdownType === 'DHM' ? [day, hrs, min] : [hrs, min, sec];
  const backgroundColor = hasEnded ? appResources.color.uiDarkSecondary : countdownBoxColor;
  const color = hasEnded ? appResources.color.uiLightPrimary : countdownTextColor;
  return (
    <View
      accessible
      accessibilityRole="timer"
      accessibilityLabel={numbers
        .map((count, place) => `${count} ${countdownLabel[place]}`)
        .join(' ')}
      style={[styles.row, horizontalAlignment !== 'LEFT' && styles.centred]}
    >
      {numbers.map((count, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: each number keeps its place.
        <Fragment key={place}>
          {place > 0 && <ZNKText style={[styles.colon, { color: backgroundColor }]}>:</ZNKText>}
          <View style={styles.part}>
            <View style={[styles.box, { backgroundColor }]}>
              <ZNKText numberOfLines={1} style={{ color }}>
                {ZNKTimeUtil.padNumber(count)}
              </ZNKText>
            </View>
            <View style={styles.label}>
              <ZNKText variant="caption-micro" ink="white" numberOfLines={1}>
                {countdownLabel[place]}
              </ZNKText>
            </View>
          </View>
        </Fragment>
      ))}
    </View>
  );
}

const { border, color, spacing } = appResources;
const radius = border.radius.default;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginTop: spacing.xxs },
  centred: { justifyContent: 'center' },
  part: { width: 40 },
  box: {
    alignItems: 'center',
    padding: spacing.xs,
    borderTopLeftRadius: radius,
    borderTopRightRadius: radius,
  },
  /** Stands as high as the numbers. */
  colon: { width: 8, paddingVertical: spacing.xs, textAlign: 'center' },
  label: {
    alignItems: 'center',
    padding: spacing.xxs,
    borderBottomLeftRadius: radius,
    borderBottomRightRadius: radius,
    backgroundColor: color.uiDarkSecondary,
  },
});
