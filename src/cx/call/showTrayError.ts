import { ZNKSnackbarContainer } from '@/kits/znk';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { getText, type TextKey } from '@/localisation/i18nFacade';

/** Says below the header what went wrong, for some milliseconds. */
export const showTrayError = (messageKey: TextKey, duration: number) =>
  ZNKSnackbarContainer.show({
    variant: 'ALERT',
    message: getText(messageKey),
    actionText: getText('cx_helpcenter_close_button'),
    position: 'top',
    offset: ZNKUtil.getAppBarHeight(),
    duration,
  });
