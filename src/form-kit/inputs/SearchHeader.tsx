import { View } from 'react-native';
import { useOverlayTitle } from '@/kits/common/overlay/overlayTitle';
import { R, ZNKTextInputHeader } from '@/kits/znk';
import type { ZNKTextInputHeaderProps } from '@/kits/znk/overlays/ZNKTextInputHeader';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { getText } from '@/localisation/i18nFacade';

/** The search field at the top of a list over the whole screen, with the button that leaves the list. */
export const SearchHeader = ({
  backgroundColor = R.color.brandKarvelBlue,
  closeText = getText('general_button_close'),
  ...header
}: ZNKTextInputHeaderProps) => (
  <>
    <View style={{ height: ZNKUtil.getStatusBarHeight(), backgroundColor }} />
    <ZNKTextInputHeader
      smartKey="ins_input_header"
      // No text says what the list is for.
      nativeID={useOverlayTitle().nativeID}
      {...header}
      backgroundColor={backgroundColor}
      closeText={closeText}
    />
  </>
);
