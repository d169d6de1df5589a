import { ZNKSnackbarContainer } from '@/kits/znk';
import { getText } from '@/localisation/i18nFacade';

/** Tells a reader that what a press asked for didn't come. */
export const showRequestFailure = () =>
  ZNKSnackbarContainer.show({
    message: getText('bill_payment_error_general'),
    actionText: getText('general_button_close'),
    duration: 3000,
    position: 'bottom',
    variant: 'ALERT',
  });
