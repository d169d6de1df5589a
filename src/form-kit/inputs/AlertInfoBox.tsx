import { InfoIcon } from '@/kits/common/pictures/InfoIcon';
import { R, ZNKInfoBox } from '@/kits/znk';

/** What a server says about a choice. */
export interface AlertInfo {
  /** The variant of the box, not always in capitals. */
  alertType?: string;
  title?: string;
  description?: string;
}

const Icon = () => (
  <InfoIcon width={R.spacing.ml} height={R.spacing.ml} accentColor={R.color.uiBluePrimary} />
);

export const AlertInfoBox = ({ alertType, title, description }: AlertInfo) => (
  <ZNKInfoBox
    isFullWidth={false}
    Icon={Icon}
    variant={alertType}
    title={title}
    message={description}
  />
);
