import Svg, { Circle, Path } from 'react-native-svg';
import type { PictureProps } from './PictureProps';

export function SearchIcon({ width = 24, height = 24, accentColor = '#03121A' }: PictureProps) {
  return (
    <Svg width={width} height={height} viewBox="0 0 24 24" fill="none">
      <Circle cx={10.5} cy={10.5} r={6.5} stroke={accentColor} strokeWidth={2} />
      <Path d="M15.5 15.5L21 21" stroke={accentColor} strokeWidth={2} strokeLinecap="round" />
    </Svg>
  );
}
