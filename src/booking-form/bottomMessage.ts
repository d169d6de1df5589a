import type { SnackbarOptions } from '@/kits/znk/controls/snackbar/createSnackbarPresenter';
import { getText } from '@/localisation/i18nFacade';

/** A bar at the bottom of the page. It stays for so many milliseconds; with 0, until it is closed. */
export const bottomMessage = (
  variant: 'ALERT' | 'WARNING' | 'SUCCESS',
  message: string | undefined,
  duration: number,
): SnackbarOptions => ({
  message,
  variant,
  position: 'bottom',
  duration,
  actionText: getText('general_button_close'),
});
