import {
  type ReactElement,
  type ReactNode,
  type Ref,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import {
  Animated,
  Dimensions,
  Pressable,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { inert, inertWhile } from '@/kits/common/inert';
import { OverlayWindow } from '@/kits/common/overlay/OverlayWindow';
import { isWindowOpen } from '@/kits/common/overlay/openWindows';
import { usePresence } from '@/kits/common/overlay/usePresence';
import { useAnimatedTowards } from '@/kits/common/press/useAnimatedTowards';
import { useRootPlace } from '@/platform/OpenRoot';
import { useLatest } from '@/platform/useLatest';
import { CoachmarkPosition, type RenderCoachmarkArrow } from './CoachmarkPosition';
import { CoachmarkTooltipView } from './CoachmarkTooltipView';
import { usePoll } from './usePoll';

export interface CoachmarkHandle {
  /** Waits for the anchor to be in full view, and settles when the coachmark has been dismissed. */
  show(): Promise<void>;
  hide(): void;
}

export interface CoachmarkProps {
  ref?: Ref<CoachmarkHandle>;
  /** The control that the coachmark points at. */
  children: ReactElement;
  message?: string;
  renderContent?: () => ReactNode;
  renderArrow?: RenderCoachmarkArrow;
  /** Shows the coachmark each time the anchor is laid out. */
  autoShow?: boolean;
  isAnchorReady?: boolean;
  /** How much of the window a bar covers below which the control may scroll away. */
  topInset?: number;
  onShow?: () => void;
  onHide?: () => void;
  contentContainerStyle?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
  testID?: string;
}

interface Placement {
  childStyle: { top: number; left: number; width: number; height: number };
  position?: CoachmarkPosition;
}

const ANCHOR_POLL_INTERVAL = 100;
const VISIBILITY_POLL_INTERVAL = 16;

const FADE_TIME = 200;

/** Dims the screen around a control and explains it, until the next tap. */
export function Coachmark({
  ref,
  children,
  message = '',
  renderContent,
  renderArrow,
  autoShow = false,
  isAnchorReady = true,
  topInset = 0,
  onShow,
  onHide,
  contentContainerStyle,
  accessibilityLabel = message,
  testID,
}: CoachmarkProps) {
  const anchor = useRef<View>(null);
  const isShowing = useRef(false);
  const running = useRef<Promise<void>>(undefined);
  const latest = useLatest({ isAnchorReady, onShow, onHide });
  const { isInFront } = useRootPlace();
  const poll = usePoll();
  const [visible, setVisible] = useState(false);
  const [{ childStyle, position }, setPlacement] = useState<Placement>({
    childStyle: { top: 0, left: 0, width: 0, height: 0 },
  });

  const { isPresent, leave } = usePresence(visible);
  const opacity = useAnimatedTowards(visible ? 1 : 0, {
    from: 0,
    duration: FADE_TIME,
    onArrive: () => {
      if (!visible) leave();
    },
  });

  useEffect(() => {
    if (visible || !isShowing.current) return;
    isShowing.current = false;
    latest.current.onHide?.();
  }, [visible, latest]);

  function findAnchor(found: (placement: Placement) => void) {
    // Over another root or a tray the coachmark would explain what can't be seen.
    if (!latest.current.isAnchorReady || !isInFront() || isWindowOpen()) return;
    anchor.current?.measureInWindow((left, top, width, height) => {
      const placement = placeInWindow({ top, left, width, height }, topInset);
      if (placement) found(placement);
    });
  }

  async function run() {
    const placement = await poll(ANCHOR_POLL_INTERVAL, findAnchor);
    if (!placement || !anchor.current) return;
    latest.current.onShow?.();
    isShowing.current = true;
    setPlacement(placement);
    setVisible(true);
    await poll(VISIBILITY_POLL_INTERVAL, (finish) => {
      if (!isShowing.current) finish();
    });
  }

  /** A coachmark that is already on its way isn't started twice. */
  function show(): Promise<void> {
    running.current ??= run().finally(() => {
      running.current = undefined;
    });
    return running.current;
  }

  const hide = () => setVisible(false);

  useImperativeHandle(ref, () => ({ show, hide }));

  // Out of reach of keys and screen readers, which would press the control through the overlay.
  const anchorCopy = (
    <View key="anchor" {...inert} style={[styles.layer, childStyle]}>
      {children}
    </View>
  );
  // A screen reader hears all of it as the name of what takes the tap.
  const bubble = (
    <View
      key="bubble"
      {...inertWhile(Boolean(accessibilityLabel))}
      style={[styles.layer, styles.bubble, bubbleEdge(childStyle, position)]}
    >
      <CoachmarkTooltipView
        x={childStyle.left + childStyle.width / 2}
        position={position}
        message={message}
        renderArrow={renderArrow}
        renderContent={renderContent}
      />
    </View>
  );

  return (
    <>
      <View ref={anchor} style={contentContainerStyle} onLayout={autoShow ? show : undefined}>
        {children}
      </View>
      {isPresent && (
        <OverlayWindow
          isOpen={visible}
          entranceTime={FADE_TIME}
          accessibilityLabel={accessibilityLabel}
          onLeave={hide}
          onGone={leave}
        >
          <Animated.View style={[StyleSheet.absoluteFill, { opacity }]}>
            <View style={[StyleSheet.absoluteFill, styles.backdrop]} />
            {position === CoachmarkPosition.BOTTOM ? [bubble, anchorCopy] : [anchorCopy, bubble]}
            <Pressable
              style={StyleSheet.absoluteFill}
              accessibilityRole="button"
              accessibilityLabel={accessibilityLabel}
              testID={testID}
              onPress={hide}
            />
          </Animated.View>
        </OverlayWindow>
      )}
    </>
  );
}

/** Nothing while the anchor isn't wholly inside the window. */
function placeInWindow(
  childStyle: Placement['childStyle'],
  topInset: number,
): Placement | undefined {
  const { top, left, width, height } = childStyle;
  const window = Dimensions.get('window');
  const roomBelow = window.height - (top + height);
  const isInside = top >= topInset && left >= 0 && roomBelow >= 0 && left + width <= window.width;
  if (!isInside) return undefined;
  return {
    childStyle,
    position: top > roomBelow ? CoachmarkPosition.BOTTOM : CoachmarkPosition.TOP,
  };
}

const bubbleEdge = ({ top, height }: Placement['childStyle'], position?: CoachmarkPosition) =>
  position === CoachmarkPosition.BOTTOM
    ? { bottom: Dimensions.get('window').height - top }
    : { top: top + height };

const styles = StyleSheet.create({
  backdrop: { backgroundColor: 'rgba(27,27,27,0.9)' },
  layer: { position: 'absolute' },
  bubble: { left: 0, right: 0 },
});
