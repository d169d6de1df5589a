import { LineIcon } from './LineIcon';
import type { PictureProps } from './PictureProps';

export const PlusIcon = (props: PictureProps) => <LineIcon {...props} path="M5 12h14M12 5v14" />;
