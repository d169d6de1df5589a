import Svg, { Circle, Path } from 'react-native-svg';
import type { PictureProps } from './PictureProps';

/** The mark of the brand: a Q whose tail takes off. */
export function QuorvantaLogo({
  width = 24,
  height = 24,
  accentColor = '#FFFFFF',
  fillColor = '#0194F3',
}: PictureProps) {
  return (
    <Svg width={width} height={height} viewBox="0 0 24 24" fill="none">
      <Circle cx={12} cy={12} r={12} fill={fillColor} />
      <Path
        d="M15.5 15.9A5.5 5.5 0 1 1 17 12.6"
        stroke={accentColor}
        strokeWidth={2}
        strokeLinecap="round"
      />
      <Path d="M11 12.5l8.5 2.3-3.9 1.3-1.5 3.9z" fill={accentColor} />
    </Svg>
  );
}
