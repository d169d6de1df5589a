import { type PropsWithChildren, useEffect, useState } from 'react';
import {
  LayoutAnimation,
  type LayoutAnimationConfig,
  type LayoutAnimationType,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { R } from '@/kits/znk';
import { isAndroid, operatingSystem } from '@/platform/operatingSystem';
import { useLatest } from '@/platform/useLatest';
import { followKeyboard, type KeyboardMove } from './followKeyboard';

type MakeAnimation = (
  duration: KeyboardMove['duration'],
  easing: KeyboardMove['easing'],
) => LayoutAnimationConfig;

interface KeyboardAccessoryContainerProps {
  /** An Android window above the screen ends where the keyboard begins. */
  isInModal?: boolean;
  /** The platform on which the panel moves with the keyboard. */
  animateOn?: 'all' | ReturnType<typeof operatingSystem> | (string & {});
  /** How far the panel reaches down beyond its content. */
  bumperHeight?: number;
  visibleOpacity?: number;
  hiddenOpacity?: number;
  alwaysVisible?: boolean;
  style?: StyleProp<ViewStyle>;
  animationConfig?: LayoutAnimationConfig | MakeAnimation;
}

const { Types, Properties } = LayoutAnimation;

/** Without a fading out: an iPhone may lose count of its views then, which ends the application. */
const animate = (duration: number, type: LayoutAnimationType): LayoutAnimationConfig => ({
  duration,
  create: { type, property: Properties.opacity },
  update: { type },
});

/** Android doesn't tell how its keyboard moves. */
const followMove: MakeAnimation = (duration, easing) =>
  isAndroid()
    ? animate(R.animation.timing.instant, Types.linear)
    : animate(duration, Types[easing]);

/** Keeps its content above the keyboard, and out of sight while there is none. */
export function KeyboardAccessoryContainer({
  isInModal = false,
  animateOn = 'ios',
  bumperHeight = 15,
  visibleOpacity = 1,
  hiddenOpacity = 0,
  alwaysVisible = false,
  style,
  animationConfig = followMove,
  children,
}: PropsWithChildren<KeyboardAccessoryContainerProps>) {
  const [keyboard, setKeyboard] = useState({ isShown: false, height: 0 });
  const [contentHeight, setContentHeight] = useState(50);
  const latest = useLatest({ isInModal, animateOn, animationConfig });

  useEffect(() => {
    const animateNext = ({ duration, easing }: KeyboardMove) => {
      const { animateOn: platform, animationConfig: animation } = latest.current;
      if (platform !== 'all' && platform !== operatingSystem()) return;
      LayoutAnimation.configureNext(
        typeof animation === 'function' ? animation(duration, easing) : animation,
      );
    };
    const handleShow = (move: KeyboardMove) => {
      if (!move.endCoordinates) return;
      animateNext(move);
      const isAtBottom = latest.current.isInModal && isAndroid();
      setKeyboard({ isShown: true, height: isAtBottom ? 0 : move.endCoordinates.height });
    };
    const handleHide = (move: KeyboardMove) => {
      animateNext(move);
      setKeyboard({ isShown: false, height: 0 });
    };
    return followKeyboard(handleShow, handleHide);
  }, [latest]);

  const isVisible = keyboard.isShown || alwaysVisible;
  return (
    <View style={{ height: isVisible ? contentHeight : 0 }}>
      <View
        {...keepFocus}
        pointerEvents={isVisible ? 'auto' : 'none'}
        aria-hidden={!isVisible}
        style={[
          styles.panel,
          style,
          {
            opacity: isVisible ? visibleOpacity : hiddenOpacity,
            bottom: keyboard.height - bumperHeight,
            height: isVisible ? contentHeight + bumperHeight : 0,
          },
        ]}
      >
        <View onLayout={({ nativeEvent }) => setContentHeight(nativeEvent.layout.height)}>
          {children}
        </View>
      </View>
    </View>
  );
}

/** In a browser a press on the panel would end the typing, and with it the panel. */
const keepFocus = { onMouseDown: (event: { preventDefault(): void }) => event.preventDefault() };

const styles = StyleSheet.create({
  panel: { position: 'absolute', left: 0, right: 0, backgroundColor: R.color.uiLightNeutral },
});
