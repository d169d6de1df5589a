import { useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { ownColors } from '@/kits/common/press/ownColors';
import { PressArea } from '@/kits/common/press/PressArea';
import { Ring } from '@/kits/common/press/Ring';
import { useAnimatedTowards } from '@/kits/common/press/useAnimatedTowards';
import { easingOf } from '../theme/easingOf';
import { useKZTheme } from '../theme/useKZTheme';

interface KZToggleProps {
  value?: boolean;
  /** Asked for the opposite of `value`, which only the owner changes. */
  onChange?: (value: boolean) => void;
  disabled?: boolean;
  accessibilityLabel?: string;
  testID?: string;
}

const inputRange = [0, 1];

export function KZToggle({
  value = false,
  onChange,
  disabled = false,
  accessibilityLabel,
  testID,
}: KZToggleProps) {
  const { KZComponents, KZPrimitives } = useKZTheme();
  const { KZAnimation, KZRadius } = KZPrimitives;
  const [isFocused, setIsFocused] = useState(false);
  const progress = useAnimatedTowards(value ? 1 : 0, {
    duration: KZAnimation.duration.quick,
    easing: easingOf(KZAnimation.transition.easeInOut),
  });
  const borderRadius = KZRadius.rounded;
  const railColor = progress.interpolate({
    inputRange,
    outputRange: [
      KZComponents.KZUiControlBgcolorToggleRailsbgInactive,
      KZComponents.KZUiControlBgcolorToggleRailsbgActive,
    ],
  });

  return (
    <PressArea
      accessibilityRole="switch"
      accessibilityLabel={accessibilityLabel}
      accessibilityState={{ checked: value }}
      disabled={disabled}
      hasOwnRing
      onFocusChange={setIsFocused}
      onPress={() => onChange?.(!value)}
      testID={testID}
      style={styles.toggle}
    >
      <Animated.View
        style={[
          styles.rail,
          {
            borderRadius,
            backgroundColor: disabled
              ? KZComponents.KZUiControlBgcolorToggleRailsbgDisabled
              : railColor,
          },
        ]}
      >
        <Animated.View
          style={[
            styles.knob,
            {
              borderRadius,
              backgroundColor: KZComponents.KZUiControlBgcolorToggleSurfaceBg,
              marginLeft: progress.interpolate({ inputRange, outputRange: [2, 18] }),
            },
          ]}
        />
      </Animated.View>
      {isFocused && (
        <Ring
          offset={4}
          style={{
            borderRadius,
            borderWidth: KZComponents.KZStyleLineBorderFocus,
            borderColor: KZComponents.KZStyleLineBordercolorFocus,
          }}
        />
      )}
    </PressArea>
  );
}

const styles = StyleSheet.create({
  toggle: { alignSelf: 'flex-start' },
  rail: { ...ownColors, width: 40, height: 24, justifyContent: 'center' },
  knob: { width: 20, height: 20 },
});
