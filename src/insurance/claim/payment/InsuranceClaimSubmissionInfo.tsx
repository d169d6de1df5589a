import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useClaimTracking } from '@/insurance/claim/useClaimTracking';
import { CLAIM_TAB } from '@/insurance/my-insurance/myInsuranceParams';
import {
  ROUTE_INSURANCE,
  ROUTE_INSURANCE_CLAIM_SELECT_POLICY,
  ROUTE_INSURANCE_MY_INSURANCE,
} from '@/insurance/root/insuranceRouteNames';
import { ZNKButton, ZNKText } from '@/kits/znk';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { useHardwareBack } from '@/platform/useHardwareBack';
import type { NavigationProps } from '@/shared/navigation/navigationCompat';
import type { CompatNavigation } from '@/shared/navigation/types';
import { ClaimSentPicture } from './ClaimSentPicture';
import { CloseButton } from './CloseButton';
import type { SubmissionParams } from './paymentRecords';

/** The claim tab, above the page on which insurance begins. */
const claimTab = [
  { name: ROUTE_INSURANCE },
  { name: ROUTE_INSURANCE_MY_INSURANCE, params: { initialPage: CLAIM_TAB } },
];
const newClaim = [...claimTab, { name: ROUTE_INSURANCE_CLAIM_SELECT_POLICY }];

/** Leaves the way to the finished claim for good: back leads to none of its pages. */
const leaveTo = (navigation: CompatNavigation, routes: object[]) =>
  navigation.reset({ index: routes.length - 1, routes });

/** Says that the claim was made, and what comes next. */
export function InsuranceClaimSubmissionInfo({ navigation }: NavigationProps) {
  const { claimId, confirmationTitle, confirmationMessage, policyId }: SubmissionParams =
    navigation.state.params ?? {};
  const tracking = useClaimTracking('INSURANCE_CLAIM_SUBMIT_CONFIRMATION_PAGE', {
    hasBackEvent: false,
  });
  const opened = useRef({ policy_id: policyId, claim_id: claimId });
  useEffect(() => {
    tracking.trackOpened(opened.current);
  }, [tracking]);

  const checkClaims = () => {
    tracking.trackPress('CHECK_CLAIM_BUTTON');
    leaveTo(navigation, claimTab);
  };
  useHardwareBack(() => {
    checkClaims();
    return true;
  });

  return (
    <ScrollView
      style={styles.page}
      contentContainerStyle={[
        styles.content,
        { paddingBottom: spacing.l + ZNKUtil.getBottomInsetHeight() },
      ]}
    >
      <ClaimSentPicture width={200} height={120} />
      <ZNKText variant="title-1" accessibilityRole="header" style={styles.centred}>
        {confirmationTitle}
      </ZNKText>
      <ZNKText variant="ui-small" ink="secondary" style={styles.centred}>
        {getText('ins_claim_submission_info_claim_id', { claimId: String(claimId ?? '') })}
      </ZNKText>
      <ZNKText style={styles.centred}>{confirmationMessage}</ZNKText>
      <View style={styles.buttons}>
        <ZNKButton text={getText('ins_claim_submission_info_check_claims')} onPress={checkClaims} />
        <ZNKButton
          variant="secondary"
          text={getText('ins_claim_submission_info_new_claim')}
          onPress={() => {
            tracking.trackPress('SUBMIT_NEW_CLAIM_BUTTON');
            leaveTo(navigation, newClaim);
          }}
        />
      </View>
    </ScrollView>
  );
}

InsuranceClaimSubmissionInfo.navigationOptions = () => ({
  title: getText('ins_claim_submission_page_title'),
  headerLeft: (navigation: CompatNavigation) => (
    <CloseButton onPress={() => leaveTo(navigation, claimTab)} />
  ),
  headerRight: null,
  gesturesEnabled: false,
});
InsuranceClaimSubmissionInfo.trackedParams = ['claimId', 'policyId'];

const { color, spacing } = appResources;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.uiLightPrimary },
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.m,
    padding: spacing.l,
  },
  centred: { textAlign: 'center' },
  buttons: { alignSelf: 'stretch', gap: spacing.s },
});
