import { LineIcon } from './LineIcon';
import type { PictureProps } from './PictureProps';

/** The mark of a box whose parts are neither all ticked nor all empty. */
export const IndeterminateIcon = (props: PictureProps) => <LineIcon {...props} path="M6 12h12" />;
