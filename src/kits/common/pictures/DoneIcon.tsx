import Svg, { Circle, Path } from 'react-native-svg';
import type { PictureProps } from './PictureProps';

/** A disc with a tick: something went well. */
export function DoneIcon({
  width = 24,
  height = 24,
  accentColor = '#03121A',
  fillColor = '#FFFFFF',
}: PictureProps) {
  return (
    <Svg width={width} height={height} viewBox="0 0 24 24" fill="none">
      <Circle cx={12} cy={12} r={10} fill={accentColor} />
      <Path
        d="M7.5 12.5l3 3 6-6.5"
        stroke={fillColor}
        strokeWidth={2}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
