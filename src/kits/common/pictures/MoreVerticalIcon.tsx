import Svg, { Circle } from 'react-native-svg';
import type { PictureProps } from './PictureProps';

export function MoreVerticalIcon({ width = 24, height = 24, fillColor = '#03121A' }: PictureProps) {
  return (
    <Svg width={width} height={height} viewBox="0 0 24 24" fill={fillColor}>
      <Circle cx={12} cy={5} r={2} />
      <Circle cx={12} cy={12} r={2} />
      <Circle cx={12} cy={19} r={2} />
    </Svg>
  );
}
