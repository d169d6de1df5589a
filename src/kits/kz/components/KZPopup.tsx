import { type ReactNode, useMemo } from 'react';
import {
  Animated,
  Dimensions,
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import { OverlayWindow } from '@/kits/common/overlay/OverlayWindow';
import { CloseIcon } from '@/kits/common/pictures/CloseIcon';
import { useAnimatedTowards } from '@/kits/common/press/useAnimatedTowards';
import { spokenLabel } from '@/kits/common/spokenLabel';
import { easingOf } from '../theme/easingOf';
import { useKZTheme } from '../theme/useKZTheme';
import { KZBackdrop } from './KZBackdrop';
import { KZButtonIcon } from './KZButtonIcon';
import { KZCard } from './KZCard';
import { KZText } from './KZText';
import { useSelfClosing } from './useSelfClosing';

export interface KZPopupProps {
  isVisible?: boolean;
  /** Called when the popup has gone, whoever closed it. */
  onPopupClose: () => void;
  title?: string;
  withCloseButton?: boolean;
  /** Whether a press beside the card closes the popup. */
  dismissible?: boolean;
  /** Points, or a text with a share of the window: "80%" or "80vw". */
  width?: number | string;
  /** Stays in place under the body, which scrolls. */
  FooterComponent?: ReactNode;
  children?: ReactNode;
  testID?: string;
}

const MIN_WIDTH = 640;
const MAX_WIDTH = 960;

/** The width that the card takes where the window has room for it. */
function requestedWidth(width: number | string): number {
  if (Number(width) > MAX_WIDTH) return MAX_WIDTH;
  if (typeof width === 'number') return Math.max(MIN_WIDTH, width || 0);
  const share = /%|vw/.test(width) ? Number.parseFloat(width) || 0 : 100;
  return Math.max(MIN_WIDTH, (Dimensions.get('window').width * share) / 100);
}

/** A dialog in the middle of the screen. */
export function KZPopup({
  isVisible = false,
  onPopupClose,
  title,
  withCloseButton = false,
  dismissible = true,
  width = 0,
  FooterComponent,
  children,
  testID,
}: KZPopupProps) {
  const { KZPrimitives } = useKZTheme();
  const { KZAnimation, KZSize } = KZPrimitives;
  const { duration, transition } = KZAnimation;
  const window = useWindowDimensions();
  const cardWidth = useMemo(() => requestedWidth(width), [width]);

  const { isOpen, isPresent, close, leave } = useSelfClosing(isVisible, onPopupClose);
  const target = isOpen ? 1 : 0;
  const time = isOpen ? duration.moderate : duration.quick;
  const opacity = useAnimatedTowards(target, {
    from: 0,
    duration: time,
    easing: easingOf(transition.easeInOut),
  });
  const scale = useAnimatedTowards(target, {
    from: 0,
    duration: time,
    easing: easingOf(isOpen ? transition.easeOutBounce : transition.easeInOut),
    onArrive: () => {
      if (!isOpen) leave();
    },
  });

  if (!isPresent) return null;
  return (
    <OverlayWindow
      isOpen={isOpen}
      entranceTime={duration.moderate}
      accessibilityLabel={title}
      onLeave={close}
      onGone={leave}
    >
      <Animated.View
        testID={testID}
        pointerEvents="box-none"
        onAccessibilityEscape={close}
        style={[
          styles.holder,
          {
            width: Math.min(cardWidth, window.width),
            paddingHorizontal: KZSize.md,
            opacity,
            transform: [{ scale }],
          },
        ]}
      >
        <KZCard
          layout="SPACIOUS"
          elevation="FLOAT"
          style={[styles.card, { maxHeight: window.height * 0.8 }]}
        >
          {title || withCloseButton ? (
            <View
              style={[
                styles.header,
                { marginBottom: KZSize.lg, justifyContent: title ? 'space-between' : 'flex-end' },
              ]}
            >
              {title ? (
                <KZText
                  accessibilityRole="header"
                  variant="titleNormal"
                  numberOfLines={2}
                  style={styles.title}
                >
                  {title}
                </KZText>
              ) : null}
              {withCloseButton && (
                <View style={{ marginLeft: KZSize.lg }}>
                  <KZButtonIcon
                    Icon={CloseIcon}
                    accessibilityLabel={spokenLabel('close')}
                    onPress={close}
                  />
                </View>
              )}
            </View>
          ) : null}
          <ScrollView keyboardShouldPersistTaps="handled" style={styles.body}>
            {children}
          </ScrollView>
          {FooterComponent}
        </KZCard>
      </Animated.View>
      <KZBackdrop testID={testID} visible={isOpen} dismissible={dismissible} onDismiss={close} />
    </OverlayWindow>
  );
}

const styles = StyleSheet.create({
  holder: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    zIndex: 997,
  },
  card: { width: '100%' },
  header: { flexDirection: 'row', alignItems: 'flex-start' },
  title: { flex: 1 },
  body: { flexGrow: 0 },
});
