import { DiscIcon } from './DiscIcon';
import type { PictureProps } from './PictureProps';

/** A disc with a tick: something went well. */
export const DoneIcon = (props: PictureProps) => <DiscIcon {...props} path="M7.5 12.5l3 3 6-6.5" />;
