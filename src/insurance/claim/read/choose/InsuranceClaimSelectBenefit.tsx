import { StyleSheet, View } from 'react-native';
import { ClaimSteps } from '@/insurance/claim/ClaimSteps';
import { fetchBenefitList } from '@/insurance/claim/claimActions';
import { policyHeader } from '@/insurance/claim/policyHeader';
import { ClaimPart, ClaimScroll } from '@/insurance/claim/read/ClaimScroll';
import type { ClaimBenefit, SelectBenefitParams } from '@/insurance/claim/read/claimRecords';
import { whileInFront } from '@/insurance/claim/read/whileInFront';
import { useClaimTracking } from '@/insurance/claim/useClaimTracking';
import {
  ROUTE_INSURANCE_CLAIM_BENEFIT_DETAIL,
  ROUTE_INSURANCE_CLAIM_FORM,
} from '@/insurance/root/insuranceRouteNames';
import { InsuranceEmptyState } from '@/insurance/shared/InsuranceEmptyState';
import { useInsuranceRequest } from '@/insurance/shared/insuranceRequest';
import { NoPolicyPicture } from '@/insurance/shared/pictures/NoPolicyPicture';
import { useQuery } from '@/insurance/shared/useQuery';
import { getText } from '@/localisation/i18nFacade';
import { flatListKeyExtractor } from '@/shared/forms/flatListKeyExtractor';
import type { NavigationProps } from '@/shared/navigation/navigationCompat';
import { QueryPage } from '@/shared/queries/QueryPage';
import { wrapScreen } from '@/shared/screens/wrapScreen';
import { ClaimCard } from './ClaimCard';

/** The first step of a claim: what it is for. */
function SelectBenefitScreen({ navigation }: NavigationProps) {
  const { productName, policyId, insuranceBookingItemId }: SelectBenefitParams =
    navigation.state.params ?? {};
  const policy = { policyId, insuranceBookingItemId };
  const tracking = useClaimTracking('INSURANCE_CLAIM_SELECT_BENEFIT_PAGE');
  const query = useQuery([navigation.state.key, policy], useInsuranceRequest(fetchBenefitList), {
    onSuccess: () => tracking.trackOpened({ policy_id: policyId }),
    onError: () => tracking.trackLoadError(),
  });

  const seeBenefit = whileInFront(
    navigation,
    ({ benefitId, benefitName }: ClaimBenefit, isClaimableViaQuorvanta: boolean) => {
      tracking.trackPress(
        isClaimableViaQuorvanta ? 'SEE_BENEFIT_DETAIL_BUTTON' : 'SEE_REQUIRED_DOCUMENT_BUTTON',
        { policy_id: policyId, benefit_name: benefitName },
      );
      navigation.push(ROUTE_INSURANCE_CLAIM_BENEFIT_DETAIL, {
        ...policy,
        productName,
        benefitName,
        insurancePlanBenefitId: benefitId,
        isClaimableViaQuorvanta,
      });
    },
  );
  const choose = whileInFront(navigation, ({ benefitId, benefitName }: ClaimBenefit) => {
    tracking.trackPress('CHOOSE_BENEFIT_BUTTON', {
      policy_id: policyId,
      benefit_name: benefitName,
    });
    navigation.navigate(ROUTE_INSURANCE_CLAIM_FORM, {
      ...policy,
      productName,
      insurancePlanBenefitId: benefitId,
    });
  });

  return (
    <QueryPage queries={[query]}>
      {({ quorvantaClaimableBenefit: ours = [], insurerClaimableBenefit: insurers = [] }) =>
        ours.length + insurers.length > 0 ? (
          <View style={styles.page}>
            <ClaimSteps active={0} />
            <ClaimScroll>
              {ours.length > 0 && (
                <ClaimPart title={getText('ins_claim_select_benefit_claimable_via_quorvanta')}>
                  {ours.map((benefit, index) => (
                    <ClaimCard
                      key={flatListKeyExtractor(benefit, index)}
                      benefit={benefit}
                      onSeeBenefit={() => seeBenefit(benefit, true)}
                      onChoose={() => choose(benefit)}
                    />
                  ))}
                </ClaimPart>
              )}
              {insurers.length > 0 && (
                <ClaimPart title={getText('ins_claim_select_benefit_claimable_via_insurer')}>
                  {insurers.map((benefit, index) => (
                    <ClaimCard
                      key={flatListKeyExtractor(benefit, index)}
                      benefit={benefit}
                      onSeeBenefit={() => seeBenefit(benefit, false)}
                    />
                  ))}
                </ClaimPart>
              )}
            </ClaimScroll>
          </View>
        ) : (
          <InsuranceEmptyState
            Picture={NoPolicyPicture}
            title={getText('ins_claim_select_benefit_empty')}
          />
        )
      }
    </QueryPage>
  );
}

export const InsuranceClaimSelectBenefit = Object.assign(wrapScreen(SelectBenefitScreen), {
  navigationOptions: policyHeader('ins_claim_select_benefit_page_subtitle'),
});

const styles = StyleSheet.create({ page: { flex: 1 } });
