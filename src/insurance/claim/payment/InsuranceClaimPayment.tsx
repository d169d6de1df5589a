import { fetchClaimPayment } from '@/insurance/claim/claimActions';
import { policyHeader } from '@/insurance/claim/policyHeader';
import { useClaimTracking } from '@/insurance/claim/useClaimTracking';
import { useInsuranceRequest } from '@/insurance/shared/insuranceRequest';
import { useQuery } from '@/insurance/shared/useQuery';
import type { NavigationProps } from '@/shared/navigation/navigationCompat';
import { QueryPage } from '@/shared/queries/QueryPage';
import { wrapScreen } from '@/shared/screens/wrapScreen';
import { ClaimPayment, usePayout } from './ClaimPayment';
import type { ClaimPaymentParams } from './paymentRecords';

/** The last step of a claim: who gets the money, and where. */
function ClaimPaymentScreen({ navigation }: NavigationProps) {
  const params: ClaimPaymentParams = navigation.state.params ?? {};
  const { specId, policyId, benefitName } = params;
  const tracking = useClaimTracking('INSURANCE_CLAIM_PAYMENT_OUT_PAGE');
  const payout = usePayout();
  const query = useQuery(
    [navigation.state.key, { specId }],
    useInsuranceRequest(fetchClaimPayment),
    {
      onSuccess: () => tracking.trackOpened({ policy_id: policyId, benefit_name: benefitName }),
      onError: () => tracking.trackLoadError(),
    },
  );

  return (
    <QueryPage queries={[query]}>
      {(page) => (
        <ClaimPayment
          page={page}
          payout={payout}
          params={params}
          tracking={tracking}
          navigation={navigation}
        />
      )}
    </QueryPage>
  );
}

export const InsuranceClaimPayment = Object.assign(wrapScreen(ClaimPaymentScreen), {
  navigationOptions: policyHeader('ins_claim_payment_page_subtitle'),
});
