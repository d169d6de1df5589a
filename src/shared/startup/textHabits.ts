import type { TextProps } from 'react-native';

/** Korean has blanks between its words, and breaks its lines there. */
const korean: TextProps = { lineBreakStrategyIOS: 'hangul-word' };

/** What every text of this platform needs beside its typeface. */
export const textHabits = (language: string, _text: TextProps): TextProps | undefined =>
  language === 'ko' ? korean : undefined;
