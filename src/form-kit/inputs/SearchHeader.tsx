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
    <View
      // Names the window, which has no title. The search field would name it by what is typed.
      nativeID={useOverlayTitle().nativeID}
      accessibilityLabel={header.placeholder || getText('ins_input_header')}
      aria-hidden
      style={{ height: ZNKUtil.getStatusBarHeight(), backgroundColor }}
    />
    <ZNKTextInputHeader
      smartKey="ins_input_header"
      {...header}
      backgroundColor={backgroundColor}
      closeText={closeText}
    />
  </>
);
