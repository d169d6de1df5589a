import { LineIcon } from '@/kits/common/pictures/LineIcon';
import { ShareIcon } from '@/kits/common/pictures/ShareIcon';
import { PressArea } from '@/kits/common/press/PressArea';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { isiOS } from '@/platform/operatingSystem';

const color = appResources.color.uiLightPrimary;

/** Looks as the phone's own button for sharing does. */
export const PromoShareButton = ({ onPress }: { onPress?: () => void }) => (
  <PressArea
    accessibilityRole="button"
    accessibilityLabel={getText('general_button_share')}
    hitSlop={8}
    onPress={onPress}
  >
    {isiOS() ? (
      <LineIcon accentColor={color} path="M8 10H5v11h14V10h-3M12 15V3M8 7l4-4 4 4" />
    ) : (
      <ShareIcon accentColor={color} />
    )}
  </PressArea>
);
