import { DiscIcon } from './DiscIcon';
import type { PictureProps } from './PictureProps';

/** A disc with an exclamation mark: something went wrong. */
export const ErrorIcon = (props: PictureProps) => <DiscIcon {...props} path="M12 7v6M12 16.5v.1" />;
