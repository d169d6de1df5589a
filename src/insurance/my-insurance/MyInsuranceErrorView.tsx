import { ZNKButton } from '@/kits/znk';
import { getText } from '@/localisation/i18nFacade';
import { givingWay } from '@/platform/taps/secondTap';
import { Notice } from './Notice';

/** Stands in place of a list that has failed, below what still works. */
export const MyInsuranceErrorView = ({ retry }: { retry: () => void }) => (
  <Notice
    title={getText('general_error_maintenace_mode_title')}
    text={getText('general_error_internal_server_error')}
  >
    <ZNKButton text={getText('general_button_try_again')} onPress={givingWay(retry)} />
  </Notice>
);
