import { fetchClaimablePolicy } from '@/insurance/claim/claimActions';
import { ClaimPart, ClaimScroll } from '@/insurance/claim/read/ClaimScroll';
import type { ClaimablePolicy } from '@/insurance/claim/read/claimRecords';
import { whileInFront } from '@/insurance/claim/read/whileInFront';
import { useClaimTracking } from '@/insurance/claim/useClaimTracking';
import { ROUTE_INSURANCE_CLAIM_SELECT_BENEFIT } from '@/insurance/root/insuranceRouteNames';
import { InsuranceEmptyState } from '@/insurance/shared/InsuranceEmptyState';
import { useInsuranceRequest } from '@/insurance/shared/insuranceRequest';
import { NoPolicyPicture } from '@/insurance/shared/pictures/NoPolicyPicture';
import { useQuery } from '@/insurance/shared/useQuery';
import { getText } from '@/localisation/i18nFacade';
import { flatListKeyExtractor } from '@/shared/forms/flatListKeyExtractor';
import type { NavigationProps } from '@/shared/navigation/navigationCompat';
import { QueryPage } from '@/shared/queries/QueryPage';
import { wrapScreen } from '@/shared/screens/wrapScreen';
import { PolicyCard } from './PolicyCard';

/** The beginning of a claim: which policy it is made on. */
function SelectPolicyScreen({ navigation }: NavigationProps) {
  const tracking = useClaimTracking('INSURANCE_CLAIM_SELECT_POLICY_PAGE');
  const query = useQuery(navigation.state.key, useInsuranceRequest(fetchClaimablePolicy), {
    onSuccess: () => tracking.trackLoadSuccess(),
    onError: () => tracking.trackLoadError(),
  });

  const choose = whileInFront(navigation, (policy: ClaimablePolicy) => {
    const { policyId, insuranceBookingItemId, productName } = policy;
    tracking.trackPress('POLICY_CARD', { policy_id: policyId });
    navigation.navigate(ROUTE_INSURANCE_CLAIM_SELECT_BENEFIT, {
      policyId,
      insuranceBookingItemId,
      productName,
    });
  });

  return (
    <QueryPage queries={[query]}>
      {({ policies = [] }) =>
        policies.length > 0 ? (
          <ClaimScroll>
            <ClaimPart title={getText('ins_claim_select_policy_title')}>
              {policies.map((policy, index) => (
                <PolicyCard
                  key={flatListKeyExtractor(policy, index)}
                  policy={policy}
                  onPress={choose}
                />
              ))}
            </ClaimPart>
          </ClaimScroll>
        ) : (
          <InsuranceEmptyState
            Picture={NoPolicyPicture}
            title={getText('ins_claim_select_policy_empty')}
          />
        )
      }
    </QueryPage>
  );
}

export const InsuranceClaimSelectPolicy = Object.assign(wrapScreen(SelectPolicyScreen), {
  navigationOptions: () => ({ title: getText('ins_claim_select_policy_page_title') }),
});
