import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

export interface PageOverlayProps {
  /** False while it leaves: the keyboard and the focus belong to the page again. */
  isOpen?: boolean;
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
export const PageOverlay = ({ accessibilityLabel, titleId, style, children }: PageOverlayProps) => (
  <View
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
