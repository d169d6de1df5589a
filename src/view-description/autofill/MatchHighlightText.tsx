import type { ComponentProps } from 'react';
import { R, ZNKText } from '@/kits/znk';
import { highlightIndex } from './highlightIndex';

interface MatchHighlightTextProps extends Omit<ComponentProps<typeof ZNKText>, 'children'> {
  text?: string;
  highlight?: string;
  highlightColor?: string;
}

/** A text in which the first place that matches stands out. */
export function MatchHighlightText({
  text = '',
  highlight = '',
  highlightColor = R.color.uiBluePrimary,
  style,
  ...rest
}: MatchHighlightTextProps) {
  const { startIndex, endIndex } = highlightIndex(text, highlight);
  const start = Math.max(startIndex, 0);
  const end = Math.max(endIndex + 1, 0);
  return (
    <ZNKText {...rest} style={style}>
      <ZNKText style={style}>{text.slice(0, start)}</ZNKText>
      <ZNKText style={[style, { color: highlightColor }]}>{text.slice(start, end)}</ZNKText>
      <ZNKText style={style}>{text.slice(end)}</ZNKText>
    </ZNKText>
  );
}
