import { LineIcon } from '@/kits/common/pictures/LineIcon';
import { appResources } from '@/kits/znk/theme/appResources';

/** A price tag. */
export const PromoTagIcon = () => (
  <LineIcon
    accentColor={appResources.color.tintPrimary}
    path="M3 12V4a1 1 0 0 1 1-1h8l9 9-9 9zM8 8h.01"
  />
);
