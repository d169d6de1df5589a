import Svg, { Circle, Path } from 'react-native-svg';
import type { PictureProps } from './PictureProps';

/** A disc with an exclamation mark: something went wrong. */
export function ErrorIcon({
  width = 24,
  height = 24,
  accentColor = '#03121A',
  fillColor = '#FFFFFF',
}: PictureProps) {
  return (
    <Svg width={width} height={height} viewBox="0 0 24 24" fill="none">
      <Circle cx={12} cy={12} r={10} fill={accentColor} />
      <Path d="M12 7v6M12 16.5v.1" stroke={fillColor} strokeWidth={2} strokeLinecap="round" />
    </Svg>
  );
}
