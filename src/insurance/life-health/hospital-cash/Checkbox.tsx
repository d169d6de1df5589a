import { type ComponentProps, type Ref, useImperativeHandle, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useShake } from '@/kits/common/motion/useShake';
import { ZNKCheckbox } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';

export interface CheckboxHandle {
  /** Shakes the box, and marks it until it is pressed. */
  showError(): void;
}

interface CheckboxProps
  extends Omit<ComponentProps<typeof ZNKCheckbox>, 'error' | 'style' | 'value'> {
  value?: boolean;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<CheckboxHandle>;
}

/** A box that must be ticked, and can say so. */
export function Checkbox({ value = false, onChange, style, ref, ...checkbox }: CheckboxProps) {
  const [isMissed, setIsMissed] = useState(false);
  const { shake, shakeStyle } = useShake();
  useImperativeHandle(ref, () => ({
    showError() {
      setIsMissed(true);
      shake();
    },
  }));
  return (
    <Animated.View style={[styles.frame, isMissed && styles.missed, style, shakeStyle]}>
      <ZNKCheckbox
        {...checkbox}
        value={value}
        style={styles.box}
        onChange={(isTicked) => {
          setIsMissed(false);
          onChange?.(isTicked);
        }}
      />
    </Animated.View>
  );
}

const { border, color, spacing } = appResources;

const styles = StyleSheet.create({
  /** Nothing moves when the lines get their colour. */
  frame: {
    borderTopWidth: border.width.thick,
    borderBottomWidth: border.width.thick,
    borderColor: 'transparent',
  },
  box: { paddingHorizontal: 0, paddingVertical: spacing.xs },
  missed: { borderColor: color.uiRedPrimary },
});
