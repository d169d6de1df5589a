import Svg, { Path } from 'react-native-svg';
import type { PictureProps } from './PictureProps';

interface LineIconProps extends PictureProps {
  /** On a grid of 24. */
  path: string;
  /** Whether what the line encloses has its colour too. */
  isFilled?: boolean;
}

/** An icon drawn in one line, two units wide with round ends and corners. */
export function LineIcon({
  path,
  isFilled = false,
  width = 24,
  height = 24,
  accentColor = '#03121A',
}: LineIconProps) {
  return (
    <Svg width={width} height={height} viewBox="0 0 24 24" fill="none" style={fullSize}>
      <Path
        d={path}
        fill={isFilled ? accentColor : undefined}
        stroke={accentColor}
        strokeWidth={2}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}

/** In a row a browser would rather shrink the icon than break the text beside it. */
const fullSize = { flexShrink: 0 };
