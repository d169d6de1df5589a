import { ZNKSnackbarContainer } from '@/kits/znk';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { getText } from '@/localisation/i18nFacade';

interface CallErrorTexts {
  title?: string;
  message?: string;
  actionText?: string;
}

/** Where the snackbars of a call show: below the header, for three seconds. */
export const callSnackbarPlace = () =>
  ({ position: 'top', offset: ZNKUtil.getAppBarHeight(), duration: 3000 }) as const;

export function showCallError({
  title = getText('cx_contactus_error_call_title'),
  message = getText('cx_contactus_error_call_message'),
  actionText = getText('cx_helpcenter_close_button'),
}: CallErrorTexts = {}): void {
  const texts = { title, message, actionText };
  ZNKSnackbarContainer.show({ variant: 'ALERT', ...texts, ...callSnackbarPlace() });
}
