import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { DocumentIcon } from '@/insurance/plan-detail/DocumentIcon';
import {
  ROUTE_INSURANCE_CLAIM_DETAIL,
  ROUTE_INSURANCE_CLAIM_HISTORY,
  ROUTE_INSURANCE_CLAIM_SELECT_POLICY,
} from '@/insurance/root/insuranceRouteNames';
import { useInsuranceRequest } from '@/insurance/shared/insuranceRequest';
import { useQuery } from '@/insurance/shared/useQuery';
import { InfoIcon } from '@/kits/common/pictures/InfoIcon';
import { LoginPicture } from '@/kits/common/pictures/LoginPicture';
import { ZNKButton, ZNKText } from '@/kits/znk';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { UserProviderModule } from '@/platform/UserProviderModule';
import { type LoginStateProps, withLoginState } from '@/shared/screens/withLoginState';
import { CardList } from '../CardList';
import { LinkCard } from '../LinkCard';
import { LoginPrompt } from '../LoginPrompt';
import { Notice } from '../Notice';
import { PullableScroll } from '../PullableScroll';
import { ClaimCardShimmer } from './ClaimCardShimmer';
import { ClaimSummaryCard } from './ClaimSummaryCard';
import { type ClaimSummary, fetchMyClaim } from './fetchMyClaim';
import { MyInsuranceClaimTracking } from './MyInsuranceClaimTracking';
import { NoClaimPicture } from './NoClaimPicture';

/** The latest claims of whoever is logged in, and the way to a new one. */
export const TabClaim = withLoginState()(function TabClaim({
  isLoggedIn,
  navigation,
}: LoginStateProps) {
  const [tracking] = useState(() => new MyInsuranceClaimTracking());
  useEffect(() => {
    tracking.trackLoadSuccess();
  }, [tracking]);

  if (isLoggedIn) return <MyClaims tracking={tracking} navigation={navigation} />;
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <LoginPrompt
        Picture={LoginPicture}
        title={getText('ins_my_insurance_my_claim_login_prompt_title')}
        text={getText('ins_my_insurance_my_claim_login_prompt_subtitle')}
      />
    </ScrollView>
  );
});

interface MyClaimsProps extends Pick<LoginStateProps, 'navigation'> {
  tracking: MyInsuranceClaimTracking;
}

function MyClaims({ tracking, navigation }: MyClaimsProps) {
  const claims = useQuery('fetchMyClaim', useInsuranceRequest(fetchMyClaim));

  // A certificate leads here too, so these pages may already be open further down: for another claim, or as they were.
  const openHistory = () => {
    tracking.trackClaimHistoryClick();
    navigation.push(ROUTE_INSURANCE_CLAIM_HISTORY);
  };
  const startClaim = () => {
    tracking.trackNewClaimClick();
    navigation.push(ROUTE_INSURANCE_CLAIM_SELECT_POLICY);
  };
  const openClaim = (claim: ClaimSummary) => {
    tracking.trackClaimCardClick(claim);
    navigation.push(ROUTE_INSURANCE_CLAIM_DETAIL, { insuranceClaimId: claim.id });
  };

  return (
    <View style={styles.page}>
      <PullableScroll onPull={claims.retry} contentContainerStyle={styles.content}>
        {UserProviderModule.getLanguage() !== 'vi' && (
          <LinkCard
            Icon={DocumentIcon}
            text={getText('ins_my_insurance_my_claim_list_button')}
            onPress={openHistory}
          />
        )}
        <View style={styles.info}>
          <InfoIcon width={20} height={20} accentColor={color.uiBluePrimary} />
          <ZNKText variant="ui-tiny" ink="secondary" style={styles.infoText}>
            {getText('ins_my_insurance_my_claim_history_info')}
          </ZNKText>
        </View>
        <CardList
          query={claims}
          items={claims.data?.claims}
          loading={<ClaimCardShimmer />}
          empty={
            <Notice
              Picture={NoClaimPicture}
              title={getText('ins_my_insurance_my_claim_empty_title')}
              text={getText('ins_my_insurance_my_claim_empty_subtitle')}
            />
          }
          renderItem={(claim) => <ClaimSummaryCard claim={claim} onPress={openClaim} />}
        />
      </PullableScroll>
      <View style={[styles.footer, { paddingBottom: spacing.m + ZNKUtil.getBottomInsetHeight() }]}>
        <ZNKButton
          text={getText('ins_my_insurance_my_claim_make_new_claim_button')}
          onPress={startClaim}
        />
      </View>
    </View>
  );
}

const { border, color, spacing } = appResources;

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { paddingBottom: spacing.m },
  info: {
    flexDirection: 'row',
    gap: spacing.xs,
    marginHorizontal: spacing.m,
    marginTop: spacing.s,
    padding: spacing.s,
    borderWidth: border.width.thick,
    borderRadius: border.radius.default,
    borderColor: color.uiLightSecondary,
  },
  infoText: { flex: 1 },
  footer: {
    padding: spacing.m,
    borderTopWidth: border.width.thick,
    borderColor: color.uiLightNeutral,
    backgroundColor: color.uiLightPrimary,
  },
});
