import Svg, { Circle, Path } from 'react-native-svg';
import type { PictureProps } from './PictureProps';

/** Empties a field. */
export function ClearIcon({
  width = 24,
  height = 24,
  accentColor = '#03121A',
  fillColor = '#FFFFFF',
}: PictureProps) {
  return (
    <Svg width={width} height={height} viewBox="0 0 24 24" fill="none">
      <Circle cx={12} cy={12} r={10} fill={accentColor} />
      <Path
        d="M8.5 8.5l7 7M15.5 8.5l-7 7"
        stroke={fillColor}
        strokeWidth={2}
        strokeLinecap="round"
      />
    </Svg>
  );
}
