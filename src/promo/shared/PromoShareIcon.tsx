import { LineIcon } from '@/kits/common/pictures/LineIcon';
import type { PictureProps } from '@/kits/common/pictures/PictureProps';
import { ShareIcon } from '@/kits/common/pictures/ShareIcon';
import { isiOS } from '@/platform/operatingSystem';

/** Looks as on the phone's own button for sharing. */
export const PromoShareIcon = (props: PictureProps) =>
  isiOS() ? (
    <LineIcon {...props} path="M8 10H5v11h14V10h-3M12 15V3M8 7l4-4 4 4" />
  ) : (
    <ShareIcon {...props} />
  );
