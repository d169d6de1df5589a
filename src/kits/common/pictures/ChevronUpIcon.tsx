import { LineIcon } from './LineIcon';
import type { PictureProps } from './PictureProps';

export const ChevronUpIcon = (props: PictureProps) => <LineIcon {...props} path="M6 15l6-6 6 6" />;
