import { type ComponentProps, useState } from 'react';
import { fetchClaimForm } from '@/insurance/claim/claimActions';
import { policyHeader } from '@/insurance/claim/policyHeader';
import type { ClaimFormParams } from '@/insurance/claim/read/claimRecords';
import { useClaimTracking } from '@/insurance/claim/useClaimTracking';
import { useInsuranceRequest } from '@/insurance/shared/insuranceRequest';
import { useQuery } from '@/insurance/shared/useQuery';
import type { NavigationProps } from '@/shared/navigation/navigationCompat';
import { QueryPage } from '@/shared/queries/QueryPage';
import { wrapScreen } from '@/shared/screens/wrapScreen';
import { ClaimForm } from './ClaimForm';
import type { ClaimItems } from './claimItems';

/** The second step of a claim: what happened. */
function ClaimFormScreen({ navigation }: NavigationProps) {
  const { productName, policyId, insuranceBookingItemId, insurancePlanBenefitId }: ClaimFormParams =
    navigation.state.params ?? {};
  const benefit = { policyId, insuranceBookingItemId, insurancePlanBenefitId };
  return (
    <BenefitForm
      // Another benefit may be chosen for the open form, and has questions of its own.
      key={Object.values(benefit).join()}
      benefit={benefit}
      productName={productName}
      tracking={useClaimTracking('INSURANCE_CLAIM_FORM_PAGE')}
      navigation={navigation}
    />
  );
}

type BenefitFormProps = Omit<ComponentProps<typeof ClaimForm>, 'page' | 'draft'>;

/** Keeps what was filled in while the page is asked for anew. Nobody but the owner of the policy gets the page. */
function BenefitForm(props: BenefitFormProps) {
  const { benefit, tracking, navigation } = props;
  const draft = useState<ClaimItems>({});
  const query = useQuery([navigation.state.key, benefit], useInsuranceRequest(fetchClaimForm), {
    onSuccess: ({ benefitName }) =>
      tracking.trackOpened({ policy_id: benefit.policyId, benefit_name: benefitName }),
    onError: () => tracking.trackLoadError(),
  });
  return (
    <QueryPage queries={[query]}>
      {(page) => <ClaimForm {...props} page={page} draft={draft} />}
    </QueryPage>
  );
}

export const InsuranceClaimForm = Object.assign(wrapScreen(ClaimFormScreen), {
  navigationOptions: policyHeader('ins_claim_form_page_subtitle'),
});
