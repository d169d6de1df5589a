import { ChevronDownIcon } from '@/kits/common/pictures/ChevronDownIcon';
import { R } from '@/kits/znk';

/** At the end of a field that opens a list. */
export const FieldChevron = ({ isDisabled = false }: { isDisabled?: boolean }) => (
  <ChevronDownIcon
    width={20}
    height={20}
    accentColor={isDisabled ? R.color.uiLightSecondary : R.color.uiBluePrimary}
  />
);
