import { fetchClaimForm } from '@/insurance/claim/claimActions';
import { policyHeader } from '@/insurance/claim/policyHeader';
import type { InsuredBenefit } from '@/insurance/claim/read/claimRecords';
import { useClaimTracking } from '@/insurance/claim/useClaimTracking';
import { useInsuranceRequest } from '@/insurance/shared/insuranceRequest';
import { useQuery } from '@/insurance/shared/useQuery';
import type { NavigationProps } from '@/shared/navigation/navigationCompat';
import { QueryPage } from '@/shared/queries/QueryPage';
import { wrapScreen } from '@/shared/screens/wrapScreen';
import { ClaimForm } from './ClaimForm';

interface ClaimFormParams extends InsuredBenefit {
  productName?: string;
}

/** The second step of a claim: what happened. */
function ClaimFormScreen({ navigation }: NavigationProps) {
  const { productName, policyId, insuranceBookingItemId, insurancePlanBenefitId }: ClaimFormParams =
    navigation.state.params ?? {};
  const benefit = { policyId, insuranceBookingItemId, insurancePlanBenefitId };
  const tracking = useClaimTracking('INSURANCE_CLAIM_FORM_PAGE');
  const query = useQuery(['fetchClaimForm', benefit], useInsuranceRequest(fetchClaimForm), {
    onSuccess: ({ benefitName }) =>
      tracking.trackOpened({ policy_id: policyId, benefit_name: benefitName }),
    onError: () => tracking.trackLoadError(),
  });

  return (
    <QueryPage queries={[query]}>
      {(page) => (
        <ClaimForm
          // Another benefit may be chosen for the open form, and has questions of its own.
          key={Object.values(benefit).join()}
          page={page}
          benefit={benefit}
          productName={productName}
          tracking={tracking}
          navigation={navigation}
        />
      )}
    </QueryPage>
  );
}

export const InsuranceClaimForm = Object.assign(wrapScreen(ClaimFormScreen), {
  navigationOptions: policyHeader('ins_claim_form_page_subtitle'),
});
