import Svg, { Path } from 'react-native-svg';
import type { PictureProps } from './PictureProps';

/** Three dots in one path: it stands in every header, and a phone pays for each shape. */
export function MoreHorizontalIcon({
  width = 24,
  height = 24,
  fillColor = '#03121A',
}: PictureProps) {
  return (
    <Svg width={width} height={height} viewBox="0 0 24 24">
      <Path
        d="M5 12h.01M12 12h.01M19 12h.01"
        stroke={fillColor}
        strokeWidth={4}
        strokeLinecap="round"
      />
    </Svg>
  );
}
