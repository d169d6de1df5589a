import { LineIcon } from './LineIcon';
import type { PictureProps } from './PictureProps';

export const SpeakerIcon = (props: PictureProps) => (
  <LineIcon
    {...props}
    path="M4 9.5v5h3.5L12 18.5v-13L7.5 9.5zM15.5 9a4.5 4.5 0 0 1 0 6M18.5 6a9 9 0 0 1 0 12"
  />
);
