import { Illustration } from '@/kits/common/pictures/Illustration';
import type { PictureProps } from '@/kits/common/pictures/PictureProps';

/** A speech bubble with a heart, and a tick. */
export const ThankYouPicture = (props: PictureProps) => (
  <Illustration {...props} tint={tint} lines={[bubble, heart, tick]} />
);

const tint =
  'M20 20h56a4 4 0 0 1 4 4v27a17 17 0 0 0-24 16H40L28 78V67h-8a4 4 0 0 1-4-4V24a4 4 0 0 1 4-4z';
const bubble = 'M75 50V19a4 4 0 0 0-4-4H15a4 4 0 0 0-4 4v39a4 4 0 0 0 4 4h8v11l12-11h20';
const heart = 'M43 50L31 38.5a7.5 7.5 0 0 1 12-9 7.5 7.5 0 0 1 12 9z';
const tick = 'M67.5 68l4 4 7.5-7.5';
