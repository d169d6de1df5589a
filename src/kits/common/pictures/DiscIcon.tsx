import Svg, { Circle, Path } from 'react-native-svg';
import type { PictureProps } from './PictureProps';

interface DiscIconProps extends PictureProps {
  /** On a grid of 24, in one line on the disc. */
  path: string;
}

/** A filled disc with a sign on it. */
export function DiscIcon({
  path,
  width = 24,
  height = 24,
  accentColor = '#03121A',
  fillColor = '#FFFFFF',
}: DiscIconProps) {
  return (
    <Svg width={width} height={height} viewBox="0 0 24 24" fill="none">
      <Circle cx={12} cy={12} r={10} fill={accentColor} />
      <Path
        d={path}
        stroke={fillColor}
        strokeWidth={2}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
