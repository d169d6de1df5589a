import { type ReactNode, useMemo, useState } from 'react';
import {
  Animated,
  type LayoutChangeEvent,
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { BetweenSystemBars } from '@/kits/common/overlay/BetweenSystemBars';
import { OverlayWindow } from '@/kits/common/overlay/OverlayWindow';
import { useKZTheme } from '../theme/useKZTheme';
import { KZBackdrop } from './KZBackdrop';
import { KZCard } from './KZCard';
import { useSelfClosing } from './useSelfClosing';
import { useTrayMotion } from './useTrayMotion';

export interface KZTrayProps {
  isVisible?: boolean;
  /** Called when the tray has gone, whoever closed it. */
  onTrayClose?: () => void;
  children?: ReactNode;
  /** Draws a card of its own that stays in place under the tray. */
  footerComponent?: () => ReactNode;
  /** Raises the height at which the tray rests, in points. */
  initialHeight?: number;
  /** As high as its content, and not to be dragged. */
  fitContent?: boolean;
  /** Whether a press on the backdrop closes the tray. */
  dismissible?: boolean;
  testID?: string;
}

/** The shares of the window that the tray and its footer take together. */
const RESTING_SHARE = 0.35;
const MAXIMUM_SHARE = 0.85;

/** What the tray needs around its content. */
const FRAME_HEIGHT = 54;

/** A sheet that rises from the bottom of the screen and can be pulled up, or down to close it. */
export function KZTray({
  isVisible = false,
  onTrayClose,
  children,
  footerComponent,
  initialHeight = 0,
  fitContent = false,
  dismissible = true,
  testID,
}: KZTrayProps) {
  const { KZComponents, KZPrimitives } = useKZTheme();
  const { KZAnimation, KZRadius, KZSize } = KZPrimitives;
  const { height: windowHeight } = useWindowDimensions();

  const [contentHeight, setContentHeight] = useState<number>();
  const [measuredFooter, setMeasuredFooter] = useState(0);
  const footerHeight = footerComponent ? measuredFooter : 0;
  const isMeasured = contentHeight !== undefined && (!footerComponent || footerHeight > 0);

  const maximum = MAXIMUM_SHARE - footerHeight / windowHeight;
  const wanted = fitContent
    ? Math.ceil((((contentHeight ?? 0) + FRAME_HEIGHT) / windowHeight) * 100) / 100
    : Math.max(RESTING_SHARE - footerHeight / windowHeight, initialHeight / windowHeight);

  const overlay = useSelfClosing(isVisible, onTrayClose);
  const { height, opacity, panHandlers } = useTrayMotion({
    ...overlay,
    resting: isMeasured ? Math.min(maximum, wanted) : 0,
    maximum,
    windowHeight,
  });
  const hasRoom = (contentHeight ?? 0) + FRAME_HEIGHT <= Math.min(maximum, wanted) * windowHeight;
  const cardHeight = useMemo(() => Animated.multiply(height, windowHeight), [height, windowHeight]);

  if (!overlay.isPresent) return null;
  return (
    <OverlayWindow
      isOpen={overlay.isOpen}
      entranceTime={KZAnimation.duration.moderate}
      onLeave={overlay.close}
      onGone={overlay.leave}
    >
      <KZBackdrop
        testID={testID}
        visible={overlay.isOpen}
        dismissible={dismissible}
        onDismiss={overlay.close}
      />
      <BetweenSystemBars>
        <Animated.View
          pointerEvents="box-none"
          onAccessibilityEscape={overlay.close}
          style={[styles.tray, { padding: KZSize.md, opacity }]}
        >
          <Animated.View style={{ height: cardHeight }}>
            <KZCard
              layout="SPACIOUS"
              elevation="FLOAT"
              customStyle={[styles.card, footerComponent && styles.squareBottom]}
            >
              <View
                {...(!fitContent && panHandlers)}
                testID={testID && `${testID}-handle`}
                style={[styles.handleArea, { paddingVertical: KZSize.lg }]}
              >
                <View
                  style={[
                    styles.handle,
                    {
                      borderRadius: KZRadius.rounded,
                      backgroundColor: KZComponents.KZStyleCardBordercolor,
                    },
                  ]}
                />
              </View>
              <ScrollView
                // A browser gives the focus to what scrolls, as all does in a tray that has yet to rise.
                tabIndex={hasRoom ? -1 : undefined}
                keyboardShouldPersistTaps="handled"
                style={styles.scrollArea}
                contentContainerStyle={{ paddingTop: KZSize.sm, paddingBottom: KZSize.lg }}
              >
                <View onLayout={heightTo(setContentHeight)}>{children}</View>
              </ScrollView>
            </KZCard>
          </Animated.View>
          {footerComponent && (
            <View onLayout={heightTo(setMeasuredFooter)} style={styles.footer}>
              <KZCard layout="SPACIOUS" elevation="FLOAT" customStyle={styles.squareTop}>
                {footerComponent()}
              </KZCard>
            </View>
          )}
        </Animated.View>
      </BetweenSystemBars>
    </OverlayWindow>
  );
}

const heightTo =
  (setHeight: (height: number) => void) =>
  ({ nativeEvent }: LayoutChangeEvent) =>
    setHeight(nativeEvent.layout.height);

const styles = StyleSheet.create({
  tray: { flex: 1, justifyContent: 'flex-end' },
  /** The content scrolls out of sight only at the edge of the card. */
  card: { height: '100%', alignItems: 'center', paddingBottom: 0 },
  squareTop: { borderTopLeftRadius: 0, borderTopRightRadius: 0 },
  squareBottom: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  handleArea: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    alignItems: 'center',
    zIndex: 1,
    touchAction: 'none',
    userSelect: 'none',
  } as ViewStyle,
  handle: { width: 48, height: 4 },
  scrollArea: { width: '100%' },
  footer: { zIndex: 999 },
});
