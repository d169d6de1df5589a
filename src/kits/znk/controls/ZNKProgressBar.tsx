import { useState } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { clamp } from '@/kits/common/clamp';
import { useAnimatedTowards } from '@/kits/common/press/useAnimatedTowards';
import { spokenLabel } from '@/kits/common/spokenLabel';
import { R } from '../theme/R';
import { useTheme } from '../theme/ThemeContext';
import { ZNKText } from './ZNKText';

interface ZNKProgressBarProps {
  currentPercentage?: number;
  /** How long the bar takes to grow by ten percent, in milliseconds. */
  transitionDuration?: number;
  showPercentage?: boolean;
  /** Shown under the bar while there is no error. */
  helperText?: string;
  errorText?: string;
  style?: StyleProp<ViewStyle>;
}

export function ZNKProgressBar({
  currentPercentage = 0,
  transitionDuration = 100,
  showPercentage = true,
  helperText,
  errorText,
  style,
}: ZNKProgressBarProps) {
  const theme = useTheme();
  const share = (currentPercentage || 0) / 100;
  const [course, setCourse] = useState({ from: share, to: share });
  if (course.to !== share) setCourse({ from: course.to, to: share });
  const fill = useAnimatedTowards(share, {
    // A bar that shrinks does so at once.
    duration: Math.max(0, (share - course.from) * 10 * transitionDuration),
  });

  const message = errorText || helperText;
  return (
    <View style={[styles.row, { backgroundColor: theme.lightPrimary }, style]}>
      <View style={styles.column}>
        <View
          accessible
          accessibilityRole="progressbar"
          accessibilityLabel={spokenLabel('loading')}
          accessibilityValue={{ min: 0, max: 100, now: clamp(Math.round(share * 100), 0, 100) }}
          style={[styles.track, { backgroundColor: theme.lightSecondary }]}
        >
          <Animated.View
            style={[
              styles.fill,
              {
                backgroundColor: errorText ? R.color.uiRedDark : theme.tintPrimary,
                width: fill.interpolate({
                  inputRange: [0, 1],
                  outputRange: ['0%', '100%'],
                  extrapolate: 'clamp',
                }),
              },
            ]}
          />
        </View>
        {showPercentage && (
          <ZNKText variant="ui-tiny" ink="secondary" style={styles.percentage}>
            {`${currentPercentage}%`}
          </ZNKText>
        )}
        {message ? (
          <ZNKText
            variant="ui-small"
            ink="secondary"
            style={errorText ? { color: R.color.uiRedDark } : undefined}
          >
            {message}
          </ZNKText>
        ) : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center' },
  column: { flex: 1 },
  track: { height: 3, borderRadius: R.border.radius.default, overflow: 'hidden' },
  fill: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 0,
    borderRadius: R.border.radius.default,
  },
  percentage: { textAlign: 'right' },
});
