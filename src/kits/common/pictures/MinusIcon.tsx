import { LineIcon } from './LineIcon';
import type { PictureProps } from './PictureProps';

export const MinusIcon = (props: PictureProps) => <LineIcon {...props} path="M5 12h14" />;
