import Svg, { Path } from 'react-native-svg';
import type { PictureProps } from './PictureProps';

const OUTLINE = 'M12 2.5l2.9 6 6.6.9-4.8 4.6 1.2 6.6L12 17.4l-5.9 3.2 1.2-6.6L2.5 9.4l6.6-.9z';
const LEFT_HALF = 'M12 2.5v14.9l-5.9 3.2 1.2-6.6L2.5 9.4l6.6-.9z';

interface StarIconProps extends PictureProps {
  isHalf?: boolean;
  /** Whether only its edge is drawn: a star that is still to be given. */
  isOutline?: boolean;
}

/** A star of a rating, or the half of one. */
export const StarIcon = ({
  width = 24,
  height = 24,
  accentColor = '#FFDC00',
  isHalf = false,
  isOutline = false,
}: StarIconProps) => (
  <Svg width={width} height={height} viewBox="0 0 24 24" fill="none">
    <Path
      d={isHalf ? LEFT_HALF : OUTLINE}
      fill={isOutline ? 'none' : accentColor}
      stroke={isOutline ? accentColor : undefined}
      strokeWidth={1.5}
      strokeLinejoin="round"
    />
  </Svg>
);
