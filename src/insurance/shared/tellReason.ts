import { ZNKSnackbarContainer } from '@/kits/znk';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';

/* Why a search came to nothing, above the form or below it. */

export const tellAtTop = (message: string) =>
  ZNKSnackbarContainer.show({
    variant: ZNKSnackbarContainer.VARIANT.ALERT,
    message,
    position: 'top',
    offset: ZNKUtil.getAppBarHeight(),
    duration: 5000,
  });

export const tellAtBottom = (message: string, duration = 3000) =>
  ZNKSnackbarContainer.show({
    variant: ZNKSnackbarContainer.VARIANT.ALERT,
    message,
    position: 'bottom',
    duration,
  });
