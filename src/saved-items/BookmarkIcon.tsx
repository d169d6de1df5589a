import Svg, { Path } from 'react-native-svg';
import type { PictureProps } from '@/kits/common/pictures/PictureProps';

/** A ribbon between pages, filled when the item is saved. */
export function BookmarkIcon({
  isSaved,
  width = 24,
  height = 24,
  accentColor = '#03121A',
}: Omit<PictureProps, 'fillColor'> & { isSaved: boolean }) {
  return (
    <Svg width={width} height={height} viewBox="0 0 24 24" fill="none">
      <Path
        d="M6 5a2 2 0 0 1 2-2h8a2 2 0 0 1 2 2v16l-6-4.5L6 21z"
        fill={isSaved ? accentColor : 'none'}
        stroke={accentColor}
        strokeWidth={2}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
