import Svg, { Path } from 'react-native-svg';
import type { PictureProps } from './PictureProps';

/** A framed landscape, struck through. */
export function BrokenPictureIcon({
  width = 24,
  height = 24,
  accentColor = '#03121A',
}: PictureProps) {
  return (
    <Svg width={width} height={height} viewBox="0 0 24 24" fill="none">
      <Path
        d="M3 3l18 18M9 5h10a2 2 0 0 1 2 2v10M17 19H5a2 2 0 0 1-2-2V7M3 16l5-5 8 8M15 12l2-2 4 4"
        stroke={accentColor}
        strokeWidth={2}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
