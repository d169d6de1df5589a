import { InsuranceEmptyState } from '@/insurance/shared/InsuranceEmptyState';
import { NoPolicyPicture } from '@/insurance/shared/pictures/NoPolicyPicture';
import { getText } from '@/localisation/i18nFacade';

/** Stands in place of a policy that doesn't go on. */
export const NotRenewable = () => (
  <InsuranceEmptyState
    Picture={NoPolicyPicture}
    title={getText('ins_my_insurance_renewal_not_available')}
  />
);
