import Svg, { Path } from 'react-native-svg';
import type { PictureProps } from './PictureProps';

export function ThumbDownIcon({ width = 24, height = 24, accentColor = '#03121A' }: PictureProps) {
  return (
    <Svg width={width} height={height} viewBox="0 0 24 24" fill="none">
      <Path
        d="M7 13V4H4v9zM7 13l4 7a2.5 2.5 0 0 0 2.5-2.5V14H19a2 2 0 0 0 2-2.3l-1.1-6A2 2 0 0 0 17.9 4H7"
        stroke={accentColor}
        strokeWidth={2}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
