import { StyleSheet, View } from 'react-native';
import { InsuranceHeaderTitle } from '@/insurance/certificate/header/InsuranceHeaderTitle';
import { fetchClaimDetail } from '@/insurance/claim/claimActions';
import { ClaimPart, ClaimScroll } from '@/insurance/claim/read/ClaimScroll';
import type { ClaimDetail, MadeClaimParams } from '@/insurance/claim/read/claimRecords';
import { whileInFront } from '@/insurance/claim/read/whileInFront';
import { useClaimTracking } from '@/insurance/claim/useClaimTracking';
import {
  ROUTE_INSURANCE_CERTIFICATE,
  ROUTE_INSURANCE_CLAIM_DETAIL_STATUS,
} from '@/insurance/root/insuranceRouteNames';
import { useInsuranceRequest } from '@/insurance/shared/insuranceRequest';
import { useQuery } from '@/insurance/shared/useQuery';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { DrawnLater } from '@/platform/DrawnLater';
import { flatListKeyExtractor } from '@/shared/forms/flatListKeyExtractor';
import type { NavigationProps } from '@/shared/navigation/navigationCompat';
import type { CompatNavigation } from '@/shared/navigation/types';
import { QueryPage } from '@/shared/queries/QueryPage';
import { wrapScreen } from '@/shared/screens/wrapScreen';
import { ClaimInquiry } from './ClaimInquiry';
import { ClaimStatus } from './ClaimStatus';
import { InsurerClaimId } from './InsurerClaimId';
import { NeedHelp } from './NeedHelp';
import { PolicyDetail } from './PolicyDetail';
import { SectionComponentCard } from './SectionComponentCard';

const describe = ({ policyDetail, claimId, status }: ClaimDetail) => ({
  policy_id: policyDetail?.policyId,
  claim_id: claimId,
  claim_status: status?.text,
});

/** A claim that was made: how it stands, and what the customer told. */
function ClaimDetailScreen({ navigation }: NavigationProps) {
  const { insuranceClaimId }: MadeClaimParams = navigation.state.params ?? {};
  const tracking = useClaimTracking('MY_INSURANCE_CLAIM_DETAIL_PAGE');
  const query = useQuery(
    [navigation.state.key, { insuranceClaimId }],
    useInsuranceRequest(fetchClaimDetail),
    {
      onSuccess: (claim) => {
        tracking.trackOpened(describe(claim));
        navigation.setParams({ benefitName: claim.benefitName });
      },
      onError: () => tracking.trackLoadError(),
    },
  );

  const seeProgress = whileInFront(navigation, (claim: ClaimDetail) => {
    tracking.trackPress('SEE_PROGRESS_BUTTON', describe(claim));
    navigation.navigate(ROUTE_INSURANCE_CLAIM_DETAIL_STATUS, { insuranceClaimId });
  });
  const openPolicy = whileInFront(navigation, (claim: ClaimDetail) => {
    const { isAddon, insuranceBookingItemId, bookingIdentifier } = claim.policyDetail ?? {};
    tracking.trackPress('POLICY_DETAILS_CARD', describe(claim));
    // The certificate of another policy may have led here.
    navigation.push(
      ROUTE_INSURANCE_CERTIFICATE,
      isAddon ? { insuranceBookingItemId } : { bookingIdentifier },
    );
  });

  return (
    <QueryPage queries={[query]}>
      {(claim) => {
        const { status, claimIdText, providerClaimId, sections = [], policyDetail } = claim;
        return (
          <ClaimScroll>
            <ClaimStatus status={status} onSeeProgress={() => seeProgress(claim)} />
            <InsurerClaimId title={claimIdText} providerClaimId={providerClaimId} />
            <DrawnLater>
              {sections.map(({ title, components = [] }, index) => (
                // biome-ignore lint/suspicious/noArrayIndexKey: the sections of a claim stay in their order.
                <ClaimPart key={index} title={title}>
                  <View style={styles.cards}>
                    {components.map((component, place) => (
                      <SectionComponentCard
                        key={flatListKeyExtractor(component, place)}
                        sectionComponent={component}
                      />
                    ))}
                  </View>
                </ClaimPart>
              ))}
              {policyDetail && (
                <PolicyDetail policy={policyDetail} onPress={() => openPolicy(claim)} />
              )}
              <ClaimInquiry claimInquiry={claim.myClaimInquiryDetail} />
              <NeedHelp bookingId={policyDetail?.agentBookingId?.toString()} />
            </DrawnLater>
          </ClaimScroll>
        );
      }}
    </QueryPage>
  );
}

/** A link may write zeros before the number, or no number at all. */
function getSubtitle(insuranceClaimId: MadeClaimParams['insuranceClaimId']): string {
  const [, claimId] = /^0*(\d+)$/.exec(String(insuranceClaimId)) ?? [];
  return claimId
    ? getText('ins_claim_detail_page_subtitle', { claimId })
    : getText('ins_itinerary_certificate_claim_section');
}

export const InsuranceClaimDetail = Object.assign(wrapScreen(ClaimDetailScreen), {
  navigationOptions: {
    headerTitle: ({ getParam }: CompatNavigation) => (
      <InsuranceHeaderTitle
        title={getParam('benefitName')}
        subtitle={getSubtitle(getParam('insuranceClaimId'))}
      />
    ),
  },
});

const styles = StyleSheet.create({ cards: { gap: appResources.spacing.xs } });
