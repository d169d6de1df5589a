import Svg, { Circle, Path } from 'react-native-svg';
import type { PictureProps } from './PictureProps';

/** Lies on pictures of any colour, so it brings its own ground. */
export function PlayIcon({
  width = 24,
  height = 24,
  accentColor = '#F2F3F3',
  fillColor = '#03121A',
}: PictureProps) {
  return (
    <Svg width={width} height={height} viewBox="0 0 24 24" fill="none">
      <Circle cx={12} cy={12} r={11} fill={fillColor} fillOpacity={0.5} stroke={accentColor} />
      <Path
        d="M10 8l6 4-6 4z"
        fill={accentColor}
        stroke={accentColor}
        strokeWidth={1.5}
        strokeLinejoin="round"
      />
    </Svg>
  );
}
