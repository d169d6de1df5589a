import { PressArea } from '@/kits/common/press/PressArea';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { PromoShareIcon } from '@/promo/shared/PromoShareIcon';

const color = appResources.color.uiLightPrimary;

export const PromoShareButton = ({ onPress }: { onPress?: () => void }) => (
  <PressArea
    accessibilityRole="button"
    accessibilityLabel={getText('general_button_share')}
    hitSlop={8}
    onPress={onPress}
  >
    <PromoShareIcon accentColor={color} />
  </PressArea>
);
