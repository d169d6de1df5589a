import Svg, { Circle, Path } from 'react-native-svg';
import type { PictureProps } from './PictureProps';

/** The mark of the brand: a Q on a disc. */
export function QuorvantaLogo({
  width = 24,
  height = 24,
  accentColor = '#FFFFFF',
  fillColor = '#0194F3',
}: PictureProps) {
  const stroke = { stroke: accentColor, strokeWidth: 2.2, strokeLinecap: 'round' } as const;
  return (
    <Svg width={width} height={height} viewBox="0 0 24 24" fill="none">
      <Circle cx={12} cy={12} r={12} fill={fillColor} />
      <Circle cx={11.5} cy={11.5} r={5.2} {...stroke} />
      <Path d="M13.2 13.2l4.3 4.3" {...stroke} />
    </Svg>
  );
}
