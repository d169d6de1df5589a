import { fetchBenefitDetail } from '@/insurance/claim/claimActions';
import { ClaimScroll } from '@/insurance/claim/read/ClaimScroll';
import type { BenefitDetailParams } from '@/insurance/claim/read/claimRecords';
import { whileInFront } from '@/insurance/claim/read/whileInFront';
import { useClaimTracking } from '@/insurance/claim/useClaimTracking';
import { ROUTE_INSURANCE_CLAIM_FORM } from '@/insurance/root/insuranceRouteNames';
import { openDocInAppBrowser } from '@/insurance/shared/inAppBrowser';
import { useInsuranceRequest } from '@/insurance/shared/insuranceRequest';
import { useQuery } from '@/insurance/shared/useQuery';
import { ZNKButton } from '@/kits/znk';
import { getText } from '@/localisation/i18nFacade';
import { useOpeningPress } from '@/platform/taps/useOpeningPress';
import type { NavigationProps } from '@/shared/navigation/navigationCompat';
import type { NavigationOptionsArgument } from '@/shared/navigation/types';
import { QueryPage } from '@/shared/queries/QueryPage';
import { wrapScreen } from '@/shared/screens/wrapScreen';
import { CoverageSummarySection } from './CoverageSummarySection';
import { HowToClaimSection } from './HowToClaimSection';
import { RequiredDocumentList } from './RequiredDocumentList';

/** What a benefit covers, and what a claim for it needs. */
function BenefitDetailScreen({ navigation }: NavigationProps) {
  const {
    productName,
    benefitName,
    policyId,
    insuranceBookingItemId,
    insurancePlanBenefitId,
    isClaimableViaQuorvanta,
    isDisplayOnly,
  }: BenefitDetailParams = navigation.state.params ?? {};
  const benefit = { policyId, insuranceBookingItemId, insurancePlanBenefitId };
  const about = { policy_id: policyId, benefit_name: benefitName };
  const tracking = useClaimTracking(
    isClaimableViaQuorvanta
      ? 'INSURANCE_CLAIM_BENEFIT_DETAIL_CLAIMABLE_PAGE'
      : 'INSURANCE_CLAIM_BENEFIT_DETAIL_UNCLAIMABLE_PAGE',
    { hasBackEvent: !isDisplayOnly },
  );
  const query = useQuery(
    [navigation.state.key, benefit],
    useInsuranceRequest(fetchBenefitDetail),
    isDisplayOnly
      ? {}
      : {
          onSuccess: () => tracking.trackOpened(about),
          onError: () => tracking.trackLoadError(),
        },
  );

  const startClaim = whileInFront(navigation, () => {
    tracking.trackPress('CONTINUE_BUTTON', about);
    navigation.navigate(ROUTE_INSURANCE_CLAIM_FORM, { ...benefit, productName });
  });
  const openClaimForm = useOpeningPress((link: string) => {
    tracking.trackPress('GET_CLAIM_FORM_BUTTON', about);
    openDocInAppBrowser(link);
  });
  const drawWayOn = (isClaimable?: boolean, claimFormLink?: string) => {
    if (isClaimable) {
      return <ZNKButton variant="main-cta" text={getText('ins_continue')} onPress={startClaim} />;
    }
    return claimFormLink ? (
      <ZNKButton
        variant="secondary"
        text={getText('ins_claim_benefit_detail_claim_form_button')}
        onPress={() => openClaimForm(claimFormLink)}
      />
    ) : null;
  };

  return (
    <QueryPage queries={[query]}>
      {({ requiredDocuments, coverageSummary, isClaimable, howToClaim, claimFormLink }) => (
        <ClaimScroll>
          <RequiredDocumentList requiredDocuments={requiredDocuments} />
          {coverageSummary && <CoverageSummarySection coverageSummary={coverageSummary} />}
          <HowToClaimSection isClaimable={isClaimable} howToClaim={howToClaim} />
          {!isDisplayOnly && drawWayOn(isClaimable, claimFormLink)}
        </ClaimScroll>
      )}
    </QueryPage>
  );
}

export const InsuranceClaimBenefitDetail = Object.assign(wrapScreen(BenefitDetailScreen), {
  navigationOptions: ({ navigation }: NavigationOptionsArgument) => ({
    title: navigation.getParam<string | undefined>('benefitName'),
  }),
});
