import { useCallback, useRef } from 'react';
import type { ScrollView, View } from 'react-native';
import { useInsuranceRequest } from '@/insurance/shared/insuranceRequest';
import { NoPolicyPicture } from '@/insurance/shared/pictures/NoPolicyPicture';
import { useQuery } from '@/insurance/shared/useQuery';
import { ClockIcon } from '@/kits/common/pictures/ClockIcon';
import { LoginPicture } from '@/kits/common/pictures/LoginPicture';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { hostModule } from '@/platform/hostModules';
import { interactionHelpers } from '@/platform/interactionHelpers';
import { useOpeningPress } from '@/platform/taps/useOpeningPress';
import { scrollToTarget } from '@/platform/viewDescription/scrollToTarget';
import { type LoginStateProps, withLoginState } from '@/shared/screens/withLoginState';
import { CardList } from '../CardList';
import { LinkCard } from '../LinkCard';
import { LoginPrompt } from '../LoginPrompt';
import type { MyInsuranceTracking } from '../MyInsuranceTracking';
import type { MyInsuranceParams } from '../myInsuranceParams';
import { Notice } from '../Notice';
import { openPurchases } from '../openPurchases';
import { PullableScroll } from '../PullableScroll';
import { fetchMyPolicy, type MyPolicyEntry } from './fetchMyPolicy';
import { PolicyCard } from './PolicyCard';
import { PolicyCardShimmer } from './PolicyCardShimmer';

interface MyPolicyTabProps extends LoginStateProps {
  tracking: MyInsuranceTracking;
}

/** All policies that the application knows of; a guest may have some too. */
export const MyPolicyTab = withLoginState()(function MyPolicyTab({
  tracking,
  isLoggedIn,
  navigation,
}: MyPolicyTabProps) {
  const fetchPolicies = useInsuranceRequest(fetchMyPolicy);
  const policies = useQuery('fetchMyPolicy', async () => {
    const bookings = await hostModule('QVNItineraryModule').getInsuranceCustomItinerary();
    return fetchPolicies({ bookingIdentifiers: bookings });
  });

  const openHistory = useOpeningPress(() => {
    tracking.trackPurchaseHistoryClick();
    openPurchases();
  });

  const page = useRef<ScrollView>(null);
  const scrollTo = useCallback((card: View | null) => {
    if (card) interactionHelpers.runAfterInteractions(() => scrollToTarget(card, page));
  }, []);
  const { policyId: sought }: MyInsuranceParams = navigation.state.params ?? {};
  const isSought = ({ policyId }: MyPolicyEntry) =>
    policyId !== undefined && String(policyId) === String(sought);

  return (
    <PullableScroll
      ref={page}
      onPull={policies.retry}
      contentContainerStyle={{ paddingBottom: spacing.m + ZNKUtil.getBottomInsetHeight() }}
    >
      <LinkCard
        Icon={ClockIcon}
        text={getText('ins_my_insurance_purchase_history')}
        onPress={openHistory}
      />
      <CardList
        query={policies}
        items={policies.data?.myPolicyEntries}
        loading={<PolicyCardShimmer />}
        empty={
          isLoggedIn ? (
            <Notice
              Picture={NoPolicyPicture}
              title={getText('ins_my_insurance_my_policy_empty_list_title')}
              text={getText('ins_my_insurance_my_policy_empty_list_subtitle')}
            />
          ) : (
            <LoginPrompt
              Picture={LoginPicture}
              title={getText('ins_my_insurance_my_policy_login_prompt_title')}
              text={getText('ins_my_insurance_my_policy_login_prompt_subtitle')}
            />
          )
        }
        renderItem={(policy) => (
          <PolicyCard
            ref={isSought(policy) ? scrollTo : undefined}
            policy={policy}
            tracking={tracking}
            navigation={navigation}
          />
        )}
        footer={
          !isLoggedIn && (
            <LoginPrompt
              text={getText('ins_my_insurance_my_policy_login_prompt_subtitle_if_policy_not_empty')}
            />
          )
        }
      />
    </PullableScroll>
  );
});

const { spacing } = appResources;
