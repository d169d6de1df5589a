import type { TextStyle } from 'react-native';
import { KZText } from '@/kits/kz';
import type { GradientTextProps } from './GradientTextProps';

/** A text whose letters are a window onto colours that run into each other. */
export function GradientText({ colors, start, end, style, ...rest }: GradientTextProps) {
  const stops = colors.map(
    (color, index) => `<stop offset="${index / (colors.length - 1)}" stop-color="${color}"/>`,
  );
  // A picture's gradient runs between points of the box, as it does on phones; one of a style has an angle.
  const picture =
    '<svg xmlns="http://www.w3.org/2000/svg"><linearGradient id="colors" ' +
    `x1="${start.x}" y1="${start.y}" x2="${end.x}" y2="${end.y}">${stops.join('')}</linearGradient>` +
    '<rect width="100%" height="100%" fill="url(#colors)"/></svg>';
  const letters = {
    alignSelf: 'flex-start',
    color: 'transparent',
    backgroundClip: 'text',
    backgroundImage: `url("data:image/svg+xml,${encodeURIComponent(picture)}")`,
  } as TextStyle;
  return <KZText {...rest} style={[letters, style]} />;
}
