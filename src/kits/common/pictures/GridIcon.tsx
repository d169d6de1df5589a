import Svg, { Path } from 'react-native-svg';
import type { PictureProps } from './PictureProps';

export function GridIcon({ width = 24, height = 24, accentColor = '#03121A' }: PictureProps) {
  return (
    <Svg width={width} height={height} viewBox="0 0 24 24" fill="none">
      <Path
        d="M4 4h6v6H4zM14 4h6v6h-6zM4 14h6v6H4zM14 14h6v6h-6z"
        stroke={accentColor}
        strokeWidth={2}
        strokeLinejoin="round"
      />
    </Svg>
  );
}
