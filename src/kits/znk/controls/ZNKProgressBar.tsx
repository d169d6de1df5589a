import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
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
  const [fill] = useState(() => new Animated.Value(share));
  const lastShare = useRef(share);

  const moveFill = useEffectEvent(() => {
    const growth = share - lastShare.current;
    lastShare.current = share;
    const motion = Animated.timing(fill, {
      toValue: share,
      // A bar that shrinks does so at once.
      duration: Math.max(0, growth * 10 * transitionDuration),
      useNativeDriver: false,
    });
    motion.start();
    return () => motion.stop();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs when the percentage changes
  useEffect(() => moveFill(), [share]);

  const message = errorText || helperText;
  return (
    <View style={[styles.row, { backgroundColor: theme.lightPrimary }, style]}>
      <View style={styles.column}>
        <View
          accessible
          accessibilityRole="progressbar"
          accessibilityValue={{ min: 0, max: 100, now: Math.round(share * 100) }}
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
