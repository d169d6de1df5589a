import { ZNKSnackbarContainer } from '@/kits/znk';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';

/** Tells the traveller, below the header, what came of a press. */
export function showResult(message: string | undefined, isSuccess: boolean): void {
  ZNKSnackbarContainer.show({
    offset: ZNKUtil.getAppBarHeight(),
    message,
    variant: isSuccess ? 'POSITIVE' : 'ALERT',
    position: 'top',
    duration: 2000,
  });
}
