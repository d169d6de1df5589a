import Svg, { Circle, Path } from 'react-native-svg';
import type { PictureProps } from './PictureProps';

export function ClockIcon({ width = 24, height = 24, accentColor = '#03121A' }: PictureProps) {
  return (
    <Svg width={width} height={height} viewBox="0 0 24 24" fill="none">
      <Circle cx={12} cy={12} r={9} stroke={accentColor} strokeWidth={2} />
      <Path
        d="M12 7v5l3 2"
        stroke={accentColor}
        strokeWidth={2}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
