import type { KeyboardEvent } from 'react';
import type { GestureResponderEvent, TextProps, TextStyle } from 'react-native';

interface BrowserTextProps extends TextProps {
  /** A browser opens this by itself. */
  href?: string;
  tabIndex?: 0 | -1;
  onKeyDown?: (event: KeyboardEvent) => void;
}

/** Korean has blanks between its words, and breaks its lines there. */
const korean = { wordBreak: 'keep-all' } as TextStyle;

/** Cut at its end only: Thai and Vietnamese letters bear marks that reach beyond the line. */
const oneLine = { overflowX: 'clip', overflowY: 'visible' } as TextStyle;

/** A text that can be pressed is a link for the keyboard too, unless it says that it is something else. */
function linkHabits({ onPress, onKeyDown, accessibilityRole, role }: BrowserTextProps) {
  return {
    accessibilityRole: accessibilityRole ?? (role ? undefined : 'link'),
    tabIndex: 0,
    onKeyDown(event: KeyboardEvent) {
      onKeyDown?.(event);
      // The link may lie in a text that can itself be pressed.
      if (event.key !== 'Enter' || event.target !== event.currentTarget) return;
      event.preventDefault();
      onPress?.(event as unknown as GestureResponderEvent);
    },
  } as const;
}

/** What every text of this platform needs beside its typeface. */
export function textHabits(language: string, text: BrowserTextProps): TextProps | undefined {
  const isLink = text.onPress && !text.href && !text.disabled && text.tabIndex === undefined;
  const isKorean = language === 'ko';
  const isOneLine = text.numberOfLines === 1;
  if (!isLink && !isKorean && !isOneLine) return undefined;
  return {
    ...(isLink && linkHabits(text)),
    style: [isKorean && korean, isOneLine && oneLine],
  } as TextProps;
}
