import type { TextStyle } from 'react-native';
import { isRecord } from '../isRecord';
import type { StyleParts } from './types';

/** What a node without styles has. */
export const NO_STYLE = {};

/** The `flex` that many components start from takes the place of a height, but not of its limits. */
function keepHeight(container: TextStyle): TextStyle {
  const { height } = container;
  return height ? { minHeight: height, maxHeight: height, ...container } : container;
}

/** The styles of a node's parts over those that its component starts from. */
export function resolveStyle<Part extends string>(
  defaults: StyleParts<Part>,
  styleSheet: unknown,
  styleSheetGroup: unknown,
): StyleParts<Part> {
  const hasParts = isRecord(styleSheetGroup) && styleSheetGroup !== NO_STYLE;
  if (!hasParts && !isRecord(styleSheet)) return defaults;
  const parts: Record<string, object | undefined> = { ...defaults };
  const lay = (part: string, style: unknown) => {
    if (isRecord(style)) parts[part] = parts[part] ? { ...parts[part], ...style } : style;
  };
  if (hasParts) {
    for (const part of Object.keys(styleSheetGroup)) lay(part, styleSheetGroup[part]);
  }
  lay('container', styleSheet);
  if (parts.container) parts.container = keepHeight(parts.container);
  return parts as StyleParts<Part>;
}
