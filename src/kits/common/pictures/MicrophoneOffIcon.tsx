import { LineIcon } from './LineIcon';
import type { PictureProps } from './PictureProps';

export const MicrophoneOffIcon = (props: PictureProps) => (
  <LineIcon
    {...props}
    path="M9 9v2a3 3 0 0 0 4.5 2.6M15 10V6a3 3 0 0 0-5.7-1.3M5 11a7 7 0 0 0 11 5.7M19 11a7 7 0 0 1-.7 3M12 18v3M4 4l16 16"
  />
);
