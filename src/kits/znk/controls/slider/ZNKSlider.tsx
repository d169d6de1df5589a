import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SliderValue } from '@/kits/common/slider/prepareValuesFromProps';
import { R } from '../../theme/R';
import { useTheme } from '../../theme/ThemeContext';
import { withControlValue } from '../withControlValue';
import { Slider, type SliderProps } from './Slider';

interface ZNKSliderProps<Value extends SliderValue = SliderValue> extends SliderProps<Value> {
  error?: boolean;
}

function ThemedSlider({
  error = false,
  disabled = false,
  minimumTrackTintColor,
  maximumTrackTintColor,
  ...rest
}: ZNKSliderProps) {
  const theme = useTheme();
  const normalColor = minimumTrackTintColor ?? theme.tintPrimary;
  const enabledColor = error ? R.color.uiRedPrimary : normalColor;
  return (
    <Slider
      {...rest}
      disabled={disabled}
      minimumTrackTintColor={disabled ? R.color.uiLightNeutral : enabledColor}
      maximumTrackTintColor={
        disabled ? theme.lightNeutral : maximumTrackTintColor || theme.lightSecondary
      }
      thumbView={thumbRing}
    />
  );
}

/** Lets the user choose a number, or the ends of a range, by dragging. */
export const ZNKSlider = withControlValue(ThemedSlider) as <Value extends SliderValue>(
  props: ZNKSliderProps<Value>,
) => ReactElement;

const styles = StyleSheet.create({
  thumbRing: {
    width: 14,
    height: 14,
    borderRadius: R.border.radius.rounded,
    borderWidth: R.border.width.bold,
    borderColor: R.color.uiLightStain,
  },
});

const thumbRing = <View style={styles.thumbRing} />;
