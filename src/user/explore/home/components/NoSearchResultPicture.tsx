import { Illustration } from '@/kits/common/pictures/Illustration';
import type { PictureProps } from '@/kits/common/pictures/PictureProps';

/** A page with a few lines, and a magnifying glass. */
export const NoSearchResultPicture = (props: PictureProps) => (
  <Illustration {...props} tint={tint} lines={[page, lines, glass]} />
);

const tint = 'M27 15h40a6 6 0 0 1 6 6v30a17 17 0 0 0-15.5 24H27a6 6 0 0 1-6-6V21a6 6 0 0 1 6-6z';
const page = 'M56.1 70H22a6 6 0 0 1-6-6V16a6 6 0 0 1 6-6h40a6 6 0 0 1 6 6v35.7';
const lines = 'M27 23h30M27 33h30M27 43h18';
const glass = 'M72 61.5a5 5 0 1 0 0 10 5 5 0 0 0 0-10zM75.7 70.2l3.3 3.3';
