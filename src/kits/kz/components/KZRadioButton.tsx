import { Animated, StyleSheet, View } from 'react-native';
import { ownColors } from '@/kits/common/press/ownColors';
import { useAnimatedTowards } from '@/kits/common/press/useAnimatedTowards';
import type { KZComponents } from '../theme/componentTokens';
import { useKZDetails } from '../theme/useKZDetails';
import { useKZTheme } from '../theme/useKZTheme';
import { type RingState, SelectionRing } from './SelectionRing';
import { type KZSelectionProps, SelectionRow } from './SelectionRow';
import { useMarkScale } from './useMarkScale';

type RadioState = Required<Pick<KZSelectionProps, 'value' | 'disabled' | 'error'>>;

function getKnobColors({ value, disabled, error }: RadioState, tokens: KZComponents) {
  if (disabled) {
    return {
      circle: tokens.KZUiControlBgcolorRadioCheckboxDisabled,
      ring: tokens.KZStyleLineBordercolorBold,
      knobBorder: tokens.KZStyleLineBordercolorBold,
      knob: tokens.KZUiControlBgcolorRadioKnobDisabled,
    };
  }
  if (error) {
    return {
      circle: tokens.KZUiControlBgcolorRadioKnobError,
      ring: tokens.KZStyleLineBordercolorError,
      knobBorder: tokens.KZStyleLineBordercolorError,
      knob: tokens.KZUiControlBgcolorRadioKnobError,
    };
  }
  return {
    circle: value
      ? tokens.KZUiControlBgcolorRadioCheckboxSurfaceBgActive
      : tokens.KZUiControlBgcolorRadioCheckboxSurfaceBg,
    ring: tokens.KZUiControlBordercolorRadioCheckboxLineOn,
    knobBorder: tokens.KZUiControlBordercolorRadioKnobLine,
    knob: tokens.KZUiControlBgcolorRadioKnobKnobBg,
  };
}

interface KZRadioKnobProps extends RadioState {
  ringState: RingState;
  isFocused: boolean;
  testID?: string;
}

function KZRadioKnob({ ringState, isFocused, testID, ...state }: KZRadioKnobProps) {
  const { KZComponents, KZPrimitives } = useKZTheme();
  const { KZBorder, KZStroke } = KZPrimitives;
  const { selection: duration } = useKZDetails().timings;
  const colors = getKnobColors(state, KZComponents);
  const scale = useMarkScale(state.value, state.value, duration);
  const focus = useAnimatedTowards(isFocused ? 1 : 0, { duration });
  const borderRadius = KZBorder.radius.rounded;
  return (
    <View
      testID={testID && `${testID}-checkmark`}
      style={[styles.circle, { borderRadius, backgroundColor: colors.circle }]}
    >
      <Animated.View
        style={[
          styles.knob,
          scale,
          {
            borderRadius,
            borderWidth: KZStroke.md,
            backgroundColor: colors.knob,
            borderColor: focus.interpolate({
              inputRange: [0, 1],
              outputRange: [colors.knobBorder, KZComponents.KZStyleLineBordercolorFocus],
            }),
          },
        ]}
      />
      <SelectionRing state={ringState} restingColor={colors.ring} borderRadius={borderRadius} />
    </View>
  );
}

export function KZRadioButton(props: KZSelectionProps) {
  const { value = false, disabled = false, error = false, testID } = props;
  return (
    <SelectionRow
      {...props}
      accessibilityRole="radio"
      isStretched
      renderMark={({ ring, isFocused }) => (
        <KZRadioKnob
          value={value}
          disabled={disabled}
          error={error}
          ringState={ring}
          isFocused={isFocused}
          testID={testID}
        />
      )}
    />
  );
}

const styles = StyleSheet.create({
  circle: { ...ownColors, width: 16, height: 16, padding: 3, marginTop: 3 },
  knob: { width: 10, height: 10 },
});
