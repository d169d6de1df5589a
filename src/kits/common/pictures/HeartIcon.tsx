import Svg, { Path } from 'react-native-svg';
import type { PictureProps } from './PictureProps';

/** Filled when somebody loves something. */
export function HeartIcon({
  isFilled = false,
  width = 24,
  height = 24,
  accentColor = '#03121A',
}: Omit<PictureProps, 'fillColor'> & { isFilled?: boolean }) {
  return (
    <Svg width={width} height={height} viewBox="0 0 24 24" fill="none">
      <Path
        d="M12 20.5l-7.8-7.7a5 5 0 0 1 7-7.1l.8.8.8-.8a5 5 0 0 1 7 7.1z"
        fill={isFilled ? accentColor : 'none'}
        stroke={accentColor}
        strokeWidth={2}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
