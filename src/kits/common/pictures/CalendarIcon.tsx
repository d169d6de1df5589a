import Svg, { Path } from 'react-native-svg';
import type { PictureProps } from './PictureProps';

export function CalendarIcon({ width = 24, height = 24, accentColor = '#03121A' }: PictureProps) {
  return (
    <Svg width={width} height={height} viewBox="0 0 24 24" fill="none">
      <Path
        d="M4 6h16v14H4zM4 11h16M8 3v5M16 3v5"
        stroke={accentColor}
        strokeWidth={2}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
