import { type ReactNode, useEffect, useMemo, useState } from 'react';
import {
  Animated,
  KeyboardAvoidingView,
  Modal,
  Pressable,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { useHardwareBack } from '@/platform/useHardwareBack';
import { useLatest } from '@/platform/useLatest';
import { R } from '../theme/R';
import { type ModalAnimationName, modalAnimations } from './modalAnimations';
import { useSwipeDown } from './useSwipeDown';

const { timing } = R.animation;

interface ModalLayerProps {
  children?: ReactNode;
  /** Of the box that lays out the children and spans the screen. */
  style?: StyleProp<ViewStyle>;
  testID?: string;
  onBackButtonPress?: () => void;
  onRequestClose?: () => void;
  hasBackdrop?: boolean;
  backdropColor?: string;
  backdropOpacity?: number;
  backdropTransitionOutTiming?: number;
  onBackdropPress?: () => void;
  swipeDirection?: 'down';
  onSwipe?: () => void;
  /** Content that scrolls keeps doing so while the modal can be swiped. */
  propagateSwipe?: boolean;
  avoidKeyboard?: boolean;
  animationIn?: ModalAnimationName;
  animationOut?: ModalAnimationName;
  animationInTiming?: number;
  hideModalContentWhileAnimating?: boolean;
  /** False: drawn inside the current screen. */
  coverScreen?: boolean;
  statusBarTranslucent?: boolean;
  onModalWillShow?: () => void;
  onModalShow?: () => void;
}

export interface ZNKModalProps extends ModalLayerProps {
  isVisible?: boolean;
  /** The platform modal's way to ask: without a backdrop, and moving as `animationType` says. */
  visible?: boolean;
  animationType?: 'none' | 'slide' | 'fade';
  /** Both are called each time when the modal is gone after it was shown. */
  onModalHide?: () => void;
  onDismiss?: () => void;
  /**
   * Taken, but nothing depends on them: the modal is always see-through, always moves on the native driver
   * and never hides by itself.
   */
  transparent?: boolean;
  useNativeDriver?: boolean;
  hideOnBack?: boolean;
  onSwipeComplete?: () => void;
}

/**
 * Shows its children above the screen. Its owner decides when: an attempt to leave is only reported. The
 * children live from the beginning of the entrance to the end of the exit.
 */
export function ZNKModal({
  isVisible,
  visible,
  animationType,
  onModalHide,
  onDismiss,
  hasBackdrop = visible === undefined,
  animationIn = animationType === 'fade' ? 'fadeIn' : 'slideInUp',
  animationOut = animationType === 'fade' ? 'fadeOut' : 'slideOutDown',
  ...rest
}: ZNKModalProps) {
  const isShown = isVisible ?? visible ?? false;
  const [stage, setStage] = useState<'unused' | 'present' | 'gone'>('unused');
  if (isShown && stage !== 'present') setStage('present');

  const latest = useLatest({ onModalHide, onDismiss });
  useEffect(() => {
    if (stage !== 'gone') return;
    latest.current.onModalHide?.();
    latest.current.onDismiss?.();
  }, [stage, latest]);

  if (stage !== 'present') return null;
  return (
    <ModalLayer
      {...rest}
      hasBackdrop={hasBackdrop}
      animationIn={animationIn}
      animationOut={animationOut}
      isShown={isShown}
      onGone={() => setStage('gone')}
    />
  );
}

function ModalLayer({
  isShown,
  onGone,
  children,
  style,
  testID,
  onBackButtonPress,
  onRequestClose,
  hasBackdrop,
  backdropColor = R.color.overlay,
  backdropOpacity = R.opacity.translucent(),
  backdropTransitionOutTiming = timing.normal,
  onBackdropPress,
  swipeDirection,
  onSwipe,
  propagateSwipe = false,
  avoidKeyboard = false,
  animationIn = 'slideInUp',
  animationOut = 'slideOutDown',
  animationInTiming = timing.normal,
  hideModalContentWhileAnimating = false,
  coverScreen = true,
  statusBarTranslucent,
  onModalWillShow,
  onModalShow,
}: ModalLayerProps & { isShown: boolean; onGone: () => void }) {
  const { height } = useWindowDimensions();
  const [progress] = useState(() => new Animated.Value(0));
  const [dim] = useState(() => new Animated.Value(0));
  const swipe = useSwipeDown({
    isEnabled: isShown && swipeDirection === 'down',
    yieldsToScrolling: propagateSwipe,
    onSwipe,
  });

  const { look, easing } = modalAnimations[isShown ? animationIn : animationOut];
  const motion = useMemo(() => {
    const { transform, ...rest } = look(progress, height);
    return { ...rest, transform: [{ translateY: swipe.offset }, ...transform] };
  }, [look, progress, height, swipe]);

  const latest = useLatest({
    easing,
    animationInTiming,
    backdropOpacity,
    backdropTransitionOutTiming,
    onModalWillShow,
    onModalShow,
    onGone,
  });

  useEffect(() => {
    const now = latest.current;
    if (isShown) {
      now.onModalWillShow?.();
      swipe.returnToPlace();
    } else {
      swipe.offset.stopAnimation();
    }
    const transition = Animated.parallel([
      Animated.timing(progress, {
        toValue: isShown ? 1 : 0,
        duration: isShown ? now.animationInTiming : timing.normal,
        easing: now.easing,
        useNativeDriver: true,
      }),
      Animated.timing(dim, {
        toValue: isShown ? now.backdropOpacity : 0,
        duration: isShown ? timing.normal : now.backdropTransitionOutTiming,
        useNativeDriver: true,
      }),
    ]);
    transition.start(({ finished }) => {
      if (finished) latest.current[isShown ? 'onModalShow' : 'onGone']?.();
    });
    return () => transition.stop();
  }, [isShown, latest, swipe, progress, dim]);

  const reportBackPress = () => {
    if (!isShown) return;
    onBackButtonPress?.();
    onRequestClose?.();
  };
  useHardwareBack(() => {
    reportBackPress();
    return true;
  });

  const content = (
    <>
      {hasBackdrop && (
        <Pressable
          accessible={false}
          tabIndex={-1}
          testID="modal-backdrop"
          style={StyleSheet.absoluteFill}
          onPress={isShown ? onBackdropPress : undefined}
        >
          <Animated.View style={[styles.fill, { backgroundColor: backdropColor, opacity: dim }]} />
        </Pressable>
      )}
      <KeyboardAvoidingView
        behavior="padding"
        enabled={avoidKeyboard}
        pointerEvents="box-none"
        style={styles.fill}
      >
        <Animated.View
          {...swipe.panHandlers}
          testID={testID}
          onAccessibilityEscape={reportBackPress}
          pointerEvents={isShown ? 'box-none' : 'none'}
          style={[styles.box, swipeDirection && styles.swipeable, style, motion]}
        >
          {(isShown || !hideModalContentWhileAnimating) && children}
        </Animated.View>
      </KeyboardAvoidingView>
    </>
  );

  if (coverScreen) {
    return (
      <Modal
        transparent
        animationType="none"
        statusBarTranslucent={statusBarTranslucent}
        onRequestClose={reportBackPress}
      >
        {content}
      </Modal>
    );
  }
  return (
    <View
      role="dialog"
      aria-modal
      accessibilityViewIsModal
      pointerEvents="box-none"
      style={styles.inPlace}
    >
      {content}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  box: { flex: 1, justifyContent: 'center', margin: R.spacing.m },
  /** Else a mouse that swipes would mark the texts under it. */
  swipeable: { userSelect: 'none' } as ViewStyle,
  inPlace: { ...StyleSheet.absoluteFill, zIndex: 1 },
});
