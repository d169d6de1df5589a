import Svg, { Path } from 'react-native-svg';
import type { PictureProps } from './PictureProps';

/** A coin, struck through. */
export function NotRefundableIcon({
  width = 24,
  height = 24,
  accentColor = '#03121A',
}: PictureProps) {
  return (
    <Svg width={width} height={height} viewBox="0 0 24 24" fill="none">
      <Path
        d="M12 3.5a8.5 8.5 0 1 0 0 17 8.5 8.5 0 0 0 0-17zM6 6l12 12"
        stroke={accentColor}
        strokeWidth={2}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
