import { DiscIcon } from './DiscIcon';
import type { PictureProps } from './PictureProps';

/** Before the score that travellers give in the application. */
export const QuorvantaRatingIcon = (props: PictureProps) => (
  <DiscIcon accentColor="#0194f3" {...props} path="M7 12l3.5 3.5L17 9" />
);
