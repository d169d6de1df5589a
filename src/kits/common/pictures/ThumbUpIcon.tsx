import Svg, { Path } from 'react-native-svg';
import type { PictureProps } from './PictureProps';

export function ThumbUpIcon({ width = 24, height = 24, accentColor = '#03121A' }: PictureProps) {
  return (
    <Svg width={width} height={height} viewBox="0 0 24 24" fill="none">
      <Path
        d="M7 11v9H4v-9zM7 11l4-7a2.5 2.5 0 0 1 2.5 2.5V10H19a2 2 0 0 1 2 2.3l-1.1 6A2 2 0 0 1 17.9 20H7"
        stroke={accentColor}
        strokeWidth={2}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
