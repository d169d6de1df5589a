import Svg, { Circle, Path } from 'react-native-svg';
import type { PictureProps } from './PictureProps';

interface IllustrationProps extends PictureProps {
  /** The shape of the tint, which lies 5 lower and further right than the lines. */
  tint: string;
  lines: string[];
}

/**
 * The style that the 96-point illustrations share: an outline over its own tint, and in the lower right
 * corner a badge. Tint and outline end 5 before the badge, so that they suit any background.
 */
export function Illustration({
  tint,
  lines,
  width = 96,
  height = 96,
  accentColor = '#687176',
  fillColor = accentColor,
}: IllustrationProps) {
  const stroke = {
    stroke: accentColor,
    strokeWidth: 2,
    strokeLinecap: 'round',
    strokeLinejoin: 'round',
  } as const;
  return (
    <Svg width={width} height={height} viewBox="4 2 88 88" fill="none">
      <Path d={tint} fill={fillColor} fillOpacity={0.16} />
      <Path d={lines.join('')} {...stroke} />
      <Circle cx={73} cy={68} r={12} {...stroke} />
    </Svg>
  );
}
