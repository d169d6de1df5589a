import { ZNKSnackbarContainer } from '@/kits/znk';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';

/** Tells the traveller, below the header, what came of a press, if there is anything to say. */
export function showResult(message: string | undefined, isSuccess: boolean): void {
  if (!message) return;
  ZNKSnackbarContainer.show({
    offset: ZNKUtil.getAppBarHeight(),
    message,
    variant: isSuccess ? 'POSITIVE' : 'ALERT',
    position: 'top',
    duration: 2000,
  });
}
