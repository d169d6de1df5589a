import Svg, { Path } from 'react-native-svg';
import type { PictureProps } from './PictureProps';

export function InboxIcon({ width = 24, height = 24, accentColor = '#03121A' }: PictureProps) {
  return (
    <Svg width={width} height={height} viewBox="0 0 24 24" fill="none">
      <Path
        d="M3 13l3-8h12l3 8v6H3v-6zM3 13h5l1.5 3h5l1.5-3h5"
        stroke={accentColor}
        strokeWidth={2}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
