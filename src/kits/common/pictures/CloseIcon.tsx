import Svg, { Path } from 'react-native-svg';
import type { PictureProps } from './PictureProps';

export function CloseIcon({ width = 24, height = 24, accentColor = '#03121A' }: PictureProps) {
  return (
    <Svg width={width} height={height} viewBox="0 0 24 24" fill="none">
      <Path d="M6 6l12 12M18 6L6 18" stroke={accentColor} strokeWidth={2} strokeLinecap="round" />
    </Svg>
  );
}
