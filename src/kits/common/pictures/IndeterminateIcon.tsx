import Svg, { Path } from 'react-native-svg';
import type { PictureProps } from './PictureProps';

/** The mark of a box whose parts are neither all ticked nor all empty. */
export function IndeterminateIcon({
  width = 24,
  height = 24,
  accentColor = '#03121A',
}: PictureProps) {
  return (
    <Svg width={width} height={height} viewBox="0 0 24 24" fill="none">
      <Path d="M6 12h12" stroke={accentColor} strokeWidth={2} strokeLinecap="round" />
    </Svg>
  );
}
