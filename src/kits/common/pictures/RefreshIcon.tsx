import Svg, { Path } from 'react-native-svg';
import type { PictureProps } from './PictureProps';

export function RefreshIcon({ width = 24, height = 24, accentColor = '#03121A' }: PictureProps) {
  return (
    <Svg width={width} height={height} viewBox="0 0 24 24" fill="none">
      <Path
        d="M19 9a7.5 7.5 0 1 0 .3 5.5M19.5 4v5h-5"
        stroke={accentColor}
        strokeWidth={2}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
