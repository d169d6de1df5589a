import type { ComponentProps } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { useAnimatedTowards } from '@/kits/common/press/useAnimatedTowards';
import { R } from '../theme/R';
import { useTheme } from '../theme/ThemeContext';

export interface ZNKFieldHelperTextProps
  extends Omit<ComponentProps<typeof Animated.Text>, 'children'> {
  helperText?: string;
  /** Shown in place of the helper text. */
  errorText?: string;
  disabled?: boolean;
  size?: string;
}

const ERROR = -1;
const EMPTY = 0;
const HELPER = 1;
const inputRange = [ERROR, EMPTY, HELPER];

/** What an error grows from. A text of size 0 ends the application on Android. */
const SPECK = 0.01;

/** The line under a field that helps, or tells what is wrong. */
export function ZNKFieldHelperText({
  helperText = '',
  errorText = '',
  numberOfLines = 2,
  disabled = false,
  size,
  style,
  ...textProps
}: ZNKFieldHelperTextProps) {
  const { textAlert, textMuted, textSecondary } = useTheme();
  const typography = size === 'small' ? R.typography.uiTiny : R.typography.uiSmall;
  const rest = helperText ? HELPER : EMPTY;
  const state = useAnimatedTowards(errorText ? ERROR : rest, {
    duration: R.animation.timing.instant,
    from: errorText ? EMPTY : rest,
  });

  const errorLook = {
    color: textAlert,
    opacity: state.interpolate({ inputRange, outputRange: [1, 0, 0] }),
    // An error that takes the place of nothing grows in.
    fontSize: helperText
      ? typography.fontSize
      : state.interpolate({ inputRange, outputRange: [typography.fontSize, SPECK, SPECK] }),
  };
  const helperLook = {
    color: disabled ? textMuted : textSecondary,
    opacity: state.interpolate({ inputRange, outputRange: [0, 1, 1] }),
  };

  return (
    <Animated.Text
      accessibilityLiveRegion="polite"
      numberOfLines={numberOfLines}
      {...textProps}
      style={[styles.text, typography, errorText ? errorLook : helperLook, style]}
    >
      {errorText || helperText}
    </Animated.Text>
  );
}

const styles = StyleSheet.create({ text: { textAlign: 'left', marginBottom: R.spacing.xs } });
