import { ChevronRightIcon } from '@/kits/common/pictures/ChevronRightIcon';
import { ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { nativeNavigation } from '@/platform/nativeNavigation';
import { UserAvatar } from './UserAvatar';
import { UserInfoRow } from './UserInfoRow';

/** Offers to log in, which saves typing. */
export const LoginCard = () => (
  <ZNKTouchableWrapper
    smartKey="trip_booking_form_log_in_button"
    onPress={() => nativeNavigation.navigateToLogin('Booking', 'Booking')}
  >
    <UserInfoRow
      title={getText('trip_booking_form_log_in_title')}
      subtitle={getText('trip_booking_form_log_in_description')}
      leftIcon={<UserAvatar />}
      rightIcon={<ChevronRightIcon accentColor={appResources.color.uiBlueSecondary} />}
    />
  </ZNKTouchableWrapper>
);
