import { LineIcon } from './LineIcon';
import type { PictureProps } from './PictureProps';

export const ChevronDownIcon = (props: PictureProps) => <LineIcon {...props} path="M6 9l6 6 6-6" />;
