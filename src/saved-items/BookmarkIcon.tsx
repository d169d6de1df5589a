import { LineIcon } from '@/kits/common/pictures/LineIcon';
import type { PictureProps } from '@/kits/common/pictures/PictureProps';

/** A ribbon between pages, filled when the item is saved. */
export const BookmarkIcon = ({ isSaved, ...rest }: PictureProps & { isSaved: boolean }) => (
  <LineIcon
    {...rest}
    isFilled={isSaved}
    path="M6 5a2 2 0 0 1 2-2h8a2 2 0 0 1 2 2v16l-6-4.5L6 21z"
  />
);
