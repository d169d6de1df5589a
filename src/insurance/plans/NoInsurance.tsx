import { InsuranceEmptyState } from '@/insurance/shared/InsuranceEmptyState';
import { NoPolicyPicture } from '@/insurance/shared/pictures/NoPolicyPicture';
import { getText } from '@/localisation/i18nFacade';

export const NoInsurance = () => (
  <InsuranceEmptyState
    Picture={NoPolicyPicture}
    title={getText('ins_general_not_available_data')}
  />
);
