import type { TextStyle } from 'react-native';
import { getLanguage } from '@/localisation/i18nFacade';

/** Vietnamese stacks two marks on a letter, and they need this much room above a line's text. */
const VIETNAMESE_LINE_HEIGHT = 1.5;

/** Entries of a typography map that a whole style is put together from. */
const FRAGMENTS = new Set([
  'weightRegular',
  'weightSemiBold',
  'weightMedium',
  'weightBold',
  'fontSize',
  'fontFamily',
]);

/** Makes every style of a typography map follow the language of the moment at which it is read. */
export function patchTypography(typography: object): void {
  for (const [name, style] of Object.entries(typography)) {
    if (FRAGMENTS.has(name)) continue;
    Object.defineProperty(typography, name, {
      enumerable: true,
      configurable: true,
      get: () => inCurrentLanguage(style),
    });
  }
}

function inCurrentLanguage(style: TextStyle): TextStyle {
  const { fontSize = 0, lineHeight = 0 } = style;
  return getLanguage() === 'vi'
    ? { ...style, lineHeight: Math.max(fontSize * VIETNAMESE_LINE_HEIGHT, lineHeight) }
    : { ...style };
}
