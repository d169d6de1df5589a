import type { ReactNode, Ref } from 'react';
import {
  type AccessibilityRole,
  type AccessibilityState,
  Pressable,
  type PressableProps,
  type StyleProp,
  type View,
  type ViewStyle,
} from 'react-native';
import { isFocusVisible } from '@/platform/isFocusVisible';
import { pressedState } from './pressedState';
import { withoutOutline } from './withoutOutline';

interface PressAreaProps
  extends Omit<PressableProps, 'children' | 'style' | 'onHoverIn' | 'onHoverOut'> {
  accessibilityRole: AccessibilityRole;
  /** What else is true of the control than that it is disabled. */
  accessibilityState?: AccessibilityState;
  onHover?: (isHovered: boolean) => void;
  /** Tells of the keyboard's focus. */
  onFocusChange?: (isFocused: boolean) => void;
  /** Whether the control draws its own focus ring in place of the browser's. */
  hasOwnRing?: boolean;
  pressedOpacity?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
  ref?: Ref<View>;
}

/** The part of a control that is pressed, hovered and focused, and that a screen reader meets. */
export function PressArea({
  onHover,
  onFocusChange,
  hasOwnRing = false,
  pressedOpacity = 1,
  style,
  ...rest
}: PressAreaProps) {
  const ownStyle = [hasOwnRing && withoutOutline, style];
  return (
    <Pressable
      onHoverIn={onHover && (() => onHover(true))}
      onHoverOut={onHover && (() => onHover(false))}
      onFocus={onFocusChange && (() => isFocusVisible() && onFocusChange(true))}
      onBlur={onFocusChange && (() => onFocusChange(false))}
      {...rest}
      {...pressedState(rest)}
      style={
        pressedOpacity === 1
          ? ownStyle
          : ({ pressed }) => [ownStyle, pressed && { opacity: pressedOpacity }]
      }
    />
  );
}
