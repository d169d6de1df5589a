import Svg, { Circle, Path } from 'react-native-svg';
import type { PictureProps } from './PictureProps';

interface RatingBubbleProps extends PictureProps {
  filling: 'full' | 'half' | 'empty';
}

/** A ring that a rating fills, fills by half or leaves empty. */
export const RatingBubble = ({
  width = 12,
  height = 12,
  accentColor = '#00875A',
  filling,
}: RatingBubbleProps) => (
  <Svg width={width} height={height} viewBox="0 0 24 24" fill="none">
    <Circle cx={12} cy={12} r={9.5} stroke={accentColor} strokeWidth={3} />
    {filling === 'full' && <Circle cx={12} cy={12} r={6} fill={accentColor} />}
    {filling === 'half' && <Path d="M12 6a6 6 0 0 0 0 12z" fill={accentColor} />}
  </Svg>
);
