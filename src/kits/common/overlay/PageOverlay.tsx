import { type ReactNode, useEffect, useRef } from 'react';
import { AccessibilityInfo, Keyboard, type StyleProp, View, type ViewStyle } from 'react-native';
import { useRootPlace } from '@/platform/OpenRoot';
import { isiOS } from '@/platform/operatingSystem';

export interface PageOverlayProps {
  /** False while it leaves: the keyboard and the focus belong to the page again. */
  isOpen?: boolean;
  /** How long it takes to come, in milliseconds. */
  entranceTime: number;
  /** Called for Escape in a browser. The phone's back button is its owner's to answer. */
  onEscape?: () => void;
  /** Names it for screen readers, as does the text with the id `titleId`. */
  accessibilityLabel?: string;
  titleId?: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/**
 * What is drawn inside a page and covers it. As with a window above the screen, the focus moves into it, stays
 * there and returns, Escape asks to close it, and a screen reader passes by what lies below. Its owner draws,
 * places and moves it, and leaves it out when it isn't shown.
 */
export function PageOverlay({
  isOpen = true,
  entranceTime,
  accessibilityLabel,
  titleId,
  style,
  children,
}: PageOverlayProps) {
  const layer = useRef<View>(null);
  const { isInFront } = useRootPlace();

  // A phone leaves the keyboard of the page open, over the last controls of what covers the page.
  useEffect(() => {
    if (isOpen && isInFront()) Keyboard.dismiss();
  }, [isOpen, isInFront]);

  // An iPhone's screen reader doesn't follow by itself, and a double tap would press whatever now lies where it stands.
  // Nothing can lead it to what is still beyond the edge of the screen.
  useEffect(() => {
    if (!isOpen || !isiOS()) return;
    const arrival = setTimeout(() => {
      if (layer.current) AccessibilityInfo.sendAccessibilityEvent(layer.current, 'focus');
    }, entranceTime);
    return () => clearTimeout(arrival);
  }, [isOpen, entranceTime]);

  return (
    <View
      ref={layer}
      role="dialog"
      aria-modal
      accessibilityViewIsModal
      accessibilityLabel={accessibilityLabel}
      accessibilityLabelledBy={titleId}
      pointerEvents="box-none"
      style={style}
    >
      {children}
    </View>
  );
}
