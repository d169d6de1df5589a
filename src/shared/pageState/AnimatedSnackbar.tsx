import { type ReactElement, useEffect, useEffectEvent, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import { CloseIcon } from '@/kits/common/pictures/CloseIcon';
import { ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';

const { color, spacing } = appResources;

export interface AnimatedSnackbarProps {
  type?: 'ERROR' | 'WARNING' | 'SUCCESS' | '';
  /** How long the bar stays, in milliseconds. */
  duration?: number;
  /** "bottom", or else the bar hangs from the top edge. */
  position?: string;
  message?: string;
  messageColor?: string;
  ActionButtonComponent?: ReactElement;
  /** Called by a press on the action button, and once more when the bar has closed itself. */
  actionButtonOnPress?: () => void;
  topMargin?: number;
}

const backgrounds: Record<string, string> = {
  SUCCESS: color.uiGreenSecondary,
  WARNING: color.uiYellowPrimary,
};

/** Keeps the bar out of sight until it has been measured. */
const UNMEASURED = 9999;

/** A bar that slides in from an edge, stays for a while, slides out and then calls its action. */
export function AnimatedSnackbar({
  type = '',
  duration = 5000,
  position = 'bottom',
  message = '',
  messageColor = color.uiLightPrimary,
  ActionButtonComponent = closeIcon,
  actionButtonOnPress = () => {},
  topMargin = 0,
}: AnimatedSnackbarProps) {
  const [shown] = useState(() => new Animated.Value(0));
  const [hideDistance, setHideDistance] = useState(UNMEASURED);
  const close = useEffectEvent(() => actionButtonOnPress());

  useEffect(() => {
    const slideIn = Animated.timing(shown, { ...slidingIn, toValue: 1, useNativeDriver: true });
    const slideOut = Animated.timing(shown, { ...slidingOut, toValue: 0, useNativeDriver: true });
    let closing: ReturnType<typeof setTimeout>;
    slideIn.start(() => {
      closing = setTimeout(() => close(), duration);
    });
    const leaving = setTimeout(() => slideOut.start(), duration);
    return () => {
      // An animation that is stopped ends, so the timer of its end is cleared after it.
      slideIn.stop();
      slideOut.stop();
      clearTimeout(leaving);
      clearTimeout(closing);
    };
  }, [shown, duration]);

  const isAtBottom = position === 'bottom';
  const translateY = shown.interpolate({
    inputRange: [0, 1],
    outputRange: isAtBottom ? [hideDistance, 0] : [-hideDistance, topMargin],
  });
  return (
    <Animated.View
      testID="animated-snackbar"
      onLayout={({ nativeEvent }) => setHideDistance(nativeEvent.layout.height)}
      style={[
        styles.bar,
        isAtBottom ? styles.bottom : styles.top,
        { backgroundColor: backgrounds[type] ?? color.uiRedSecondary, transform: [{ translateY }] },
      ]}
    >
      <ZNKText accessibilityRole="alert" style={[styles.message, { color: messageColor }]}>
        {message}
      </ZNKText>
      <ZNKTouchableWrapper
        accessibilityLabel={getText('general_button_close')}
        hitSlop={touchMargin}
        onPress={() => actionButtonOnPress()}
      >
        {ActionButtonComponent}
      </ZNKTouchableWrapper>
    </Animated.View>
  );
}

const slidingIn = { duration: 225, easing: Easing.bezier(0, 0, 0.2, 1) };
const slidingOut = { duration: 195, easing: Easing.bezier(0.4, 0, 1, 1) };
const touchMargin = { top: 8, right: 8, bottom: 8, left: 8 };
const closeIcon = <CloseIcon width={16} height={16} accentColor={color.uiLightPrimary} />;

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    padding: spacing.m,
  },
  top: { top: 0 },
  bottom: { bottom: 0 },
  message: { flex: 1, marginRight: spacing.m },
});
