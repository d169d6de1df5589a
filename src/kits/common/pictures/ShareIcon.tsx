import Svg, { Path } from 'react-native-svg';
import type { PictureProps } from './PictureProps';

export function ShareIcon({
  width = 24,
  height = 24,
  accentColor = '#03121A',
  fillColor = accentColor,
}: PictureProps) {
  return (
    <Svg width={width} height={height} viewBox="0 0 24 24" fill="none">
      <Path
        d="M8.6 13.3l6.8 3.9M15.4 6.8l-6.8 3.9"
        stroke={accentColor}
        strokeWidth={2}
        strokeLinecap="round"
      />
      <Path
        d="M21 5.5a3 3 0 1 1-6 0 3 3 0 0 1 6 0zM9 12a3 3 0 1 1-6 0 3 3 0 0 1 6 0zM21 18.5a3 3 0 1 1-6 0 3 3 0 0 1 6 0z"
        fill={fillColor}
      />
    </Svg>
  );
}
