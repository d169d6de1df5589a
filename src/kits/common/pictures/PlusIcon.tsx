import Svg, { Path } from 'react-native-svg';
import type { PictureProps } from './PictureProps';

export function PlusIcon({ width = 24, height = 24, accentColor = '#03121A' }: PictureProps) {
  return (
    <Svg width={width} height={height} viewBox="0 0 24 24" fill="none">
      <Path d="M5 12h14M12 5v14" stroke={accentColor} strokeWidth={2} strokeLinecap="round" />
    </Svg>
  );
}
