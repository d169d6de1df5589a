import Svg, { Path } from 'react-native-svg';
import type { PictureProps } from './PictureProps';

export function WarningIcon({ width = 24, height = 24, accentColor = '#03121A' }: PictureProps) {
  return (
    <Svg width={width} height={height} viewBox="0 0 24 24" fill="none">
      <Path
        d="M12 4L3 19.5h18zM12 10v4M12 16.7h.01"
        stroke={accentColor}
        strokeWidth={2}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
