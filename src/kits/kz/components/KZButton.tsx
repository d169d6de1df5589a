import { type ComponentType, useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { inert } from '@/kits/common/inert';
import type { PictureProps } from '@/kits/common/pictures/PictureProps';
import { PressArea } from '@/kits/common/press/PressArea';
import { useAnimatedTowards } from '@/kits/common/press/useAnimatedTowards';
import { useHasBeen } from '@/kits/common/press/useHasBeen';
import { whileBusy } from '@/kits/common/press/whileBusy';
import { isWeb } from '@/platform/operatingSystem';
import { useKZDetails } from '../theme/useKZDetails';
import { useKZTheme } from '../theme/useKZTheme';
import { CountdownOutline } from './CountdownOutline';
import { contentWidth } from './contentWidth';
import { KZDotLoader } from './KZDotLoader';
import { KZText } from './KZText';
import { PressRing, type PressState } from './PressRing';
import {
  type KZButtonRole,
  type KZButtonSize,
  type KZButtonStyle,
  useButtonLook,
} from './useButtonStyle';
import { useCountdown } from './useCountdown';

export interface KZButtonProps {
  /** Without it the button is icon-only, and needs an `accessibilityLabel`. */
  label?: string;
  onPress: () => void;
  TrailingIcon?: ComponentType<PictureProps>;
  role?: KZButtonRole | (string & {});
  size?: KZButtonSize | (string & {});
  disabled?: boolean;
  loading?: boolean;
  /** Of a button that stays chosen or switched on; a screen reader says so. */
  selected?: boolean;
  /** Whether the button fills the width that it has. */
  stretchable?: boolean;
  /** The seconds after which the button presses itself. */
  timerDuration?: number;
  /** Called before `onPress` when the button presses itself. */
  onTimerEnd?: () => void;
  buttonStyle?: Partial<KZButtonStyle>;
  /** Further properties of the icon while the button is enabled. */
  iconStyle?: object;
  accessibilityLabel?: string;
  testID?: string;
  /** Attributes that the button's element gets in a browser, once. */
  htmlAttr?: Record<string, string>;
}

/** What the dots of a busy button need side by side. A round one has less and shows them smaller. */
const DOTS_WIDTH = 42;

export function KZButton({
  label,
  onPress,
  TrailingIcon,
  role,
  size,
  disabled = false,
  loading = false,
  selected,
  stretchable = false,
  timerDuration,
  onTimerEnd,
  buttonStyle,
  iconStyle,
  accessibilityLabel = label,
  testID,
  htmlAttr,
}: KZButtonProps) {
  const { KZComponents, KZPrimitives } = useKZTheme();
  const { KZAnimation, KZSize, KZStroke } = KZPrimitives;
  const duration = KZAnimation.duration.quick;
  const isInert = disabled || loading;
  const look = useButtonLook(role, size, buttonStyle);
  const { labelLines, keepsWidth } = useKZDetails().button;
  const restingColor = isInert ? KZComponents.KZUiButtonBgcolorDisabled : look.backgroundColor;
  const ink = isInert ? KZComponents.KZUiButtonInkDisabled : look.color;
  const iconSize = size === 'LARGE' ? 24 : 16;
  const isRound = stretchable && !label;
  const isIconAtEnd = stretchable && Boolean(label && TrailingIcon);
  const veil = loading && keepsWidth && styles.veiled;
  const dotScale = Math.min(1, (look.height - 2 * KZStroke.lg) / DOTS_WIDTH);

  const [isActive, setIsActive] = useState(false);
  const [ringState, setRingState] = useState<PressState>('idle');
  const activity = useAnimatedTowards(isActive && !isInert ? 1 : 0, { duration });
  const hasBeenActive = useHasBeen(isActive);
  const releaseTimer = useRef<ReturnType<typeof setTimeout>>(undefined);

  function showPress() {
    clearTimeout(releaseTimer.current);
    setIsActive(true);
    setRingState('pressed');
  }
  /** A short press shows long enough to be seen. */
  function showRelease() {
    clearTimeout(releaseTimer.current);
    releaseTimer.current = setTimeout(() => {
      setIsActive(false);
      setRingState('idle');
    }, duration);
  }
  useEffect(() => () => clearTimeout(releaseTimer.current), []);

  const countdown = useCountdown(timerDuration, {
    fadeDuration: duration,
    onEnd() {
      onTimerEnd?.();
      showPress();
      onPress();
      showRelease();
    },
  });

  const element = useRef<View>(null);
  const [attributes] = useState(htmlAttr);
  useEffect(() => {
    if (!attributes || !isWeb()) return;
    const current = element.current as { setAttribute?(name: string, value: string): void } | null;
    for (const name in attributes) current?.setAttribute?.(name, attributes[name]);
  }, [attributes]);

  return (
    <PressArea
      ref={element}
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      accessibilityState={{ busy: loading, selected }}
      disabled={disabled}
      hasOwnRing
      onHover={setIsActive}
      onFocusChange={(isFocused) => setRingState(isFocused ? 'focused' : 'idle')}
      onPressIn={() => {
        showPress();
        if (timerDuration) countdown.stop();
      }}
      onPressOut={showRelease}
      onPress={() => onPress()}
      testID={testID}
      {...(loading && !disabled && whileBusy())}
      // In a row the button gives way, and not the text beside it.
      style={[contentWidth(stretchable), styles.button, look.area]}
    >
      <PressRing state={ringState} offset={2} />
      <Animated.View
        style={[
          styles.container,
          look.ground,
          isInert && { backgroundColor: restingColor },
          hasBeenActive && {
            backgroundColor: activity.interpolate({
              inputRange: [0, 1],
              outputRange: [restingColor, look.activeBackgroundColor],
            }),
          },
        ]}
      >
        {loading && (
          <KZDotLoader
            {...inert}
            color={ink}
            style={[isRound && { transform: [{ scale: dotScale }] }, veil && styles.overContent]}
          />
        )}
        {(!loading || veil) && (
          <>
            {isIconAtEnd && <View style={styles.side} />}
            {label ? (
              <KZText
                numberOfLines={labelLines}
                ellipsizeMode="tail"
                selectable={false}
                style={[look.label, styles.label, isInert && { color: ink }, veil]}
              >
                {label}
              </KZText>
            ) : null}
            {TrailingIcon && (
              <View
                style={[
                  isIconAtEnd
                    ? [styles.side, styles.iconAtEnd, { minWidth: KZSize.xs + iconSize }]
                    : isRound
                      ? styles.iconAlone
                      : { marginLeft: label ? KZSize.xs : 0 },
                  veil,
                ]}
              >
                <TrailingIcon
                  width={iconSize}
                  height={iconSize}
                  accentColor={ink}
                  fillColor={ink}
                  {...(!isInert && iconStyle)}
                />
              </View>
            )}
          </>
        )}
      </Animated.View>
      {countdown.isVisible && (
        <CountdownOutline progress={countdown.progress} opacity={countdown.opacity} />
      )}
    </PressArea>
  );
}

const styles = StyleSheet.create({
  button: { flexShrink: 1 },
  container: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  label: { flexShrink: 1, textAlign: 'center' },
  /** Still takes its room, under the dots. */
  veiled: { opacity: 0 },
  overContent: { position: 'absolute' },
  /** Two equal sides keep the label in the middle, until it needs the room of the one without the icon. */
  side: { flexGrow: 1, flexShrink: 0, flexBasis: 0 },
  iconAtEnd: { alignItems: 'flex-end' },
  iconAlone: {
    position: 'absolute',
    inset: 0,
    zIndex: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
