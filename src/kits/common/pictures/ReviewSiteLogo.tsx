import Svg, { Circle, Path } from 'react-native-svg';
import type { PictureProps } from './PictureProps';

/** Two watchful eyes: before what travellers of a review site say. */
export const ReviewSiteLogo = ({
  width = 24,
  height = 24,
  accentColor = '#00875A',
  fillColor = '#FFFFFF',
}: PictureProps) => (
  <Svg width={width} height={height} viewBox="0 0 24 24" fill="none">
    <Path d="M2 8h4c4-3 8-3 12 0h4l-2 3-8 9-8-9z" fill={accentColor} />
    <Circle cx={7.5} cy={13} r={4.5} fill={fillColor} stroke={accentColor} strokeWidth={2} />
    <Circle cx={16.5} cy={13} r={4.5} fill={fillColor} stroke={accentColor} strokeWidth={2} />
    <Circle cx={7.5} cy={13} r={1.5} fill={accentColor} />
    <Circle cx={16.5} cy={13} r={1.5} fill={accentColor} />
  </Svg>
);
