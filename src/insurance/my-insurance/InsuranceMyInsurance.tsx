import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Swiper } from '@/kits/common/scroll/Swiper';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { UserProviderModule } from '@/platform/UserProviderModule';
import type { NavigationProps } from '@/shared/navigation/navigationCompat';
import { wrapScreen } from '@/shared/screens/wrapScreen';
import { TabClaim } from './claims/TabClaim';
import { MyInsuranceTabBar } from './MyInsuranceTabBar';
import { MyInsuranceTracking } from './MyInsuranceTracking';
import { CLAIM_TAB, type MyInsuranceParams } from './myInsuranceParams';
import { MyPolicyTab } from './policies/MyPolicyTab';

interface MyInsuranceProps extends NavigationProps {
  tracking: MyInsuranceTracking;
}

/** What the customer has bought of insurance. In Vietnam nothing is claimed here. */
function MyInsurance({ navigation }: NavigationProps) {
  const [tracking] = useState(() => new MyInsuranceTracking());
  const trackOpening = useEffectEvent(() => tracking.trackLoadSuccess(navigation));
  useEffect(() => {
    trackOpening();
    return () => {
      tracking.trackBackButton();
    };
  }, [tracking]);

  return (
    <View style={styles.page}>
      {UserProviderModule.getLanguage() === 'vi' ? (
        <MyPolicyTab tracking={tracking} />
      ) : (
        <PoliciesAndClaims tracking={tracking} navigation={navigation} />
      )}
    </View>
  );
}

const TABS = ['ins_my_insurance_my_policy_title', 'ins_my_insurance_claim_title'];

function PoliciesAndClaims({ tracking, navigation }: MyInsuranceProps) {
  // The tab lives in the route: a certificate above this page may lead back to the claims. A link gives it as a text.
  const { initialPage }: MyInsuranceParams = navigation.state.params ?? {};
  const tab = Number(initialPage) === CLAIM_TAB ? CLAIM_TAB : 0;

  const changeTab = (next: number) => {
    if (next === tab) return;
    if (next === CLAIM_TAB) tracking.trackClaimTabClick();
    navigation.setParams({ initialPage: next });
  };

  return (
    <>
      <MyInsuranceTabBar tabs={TABS} activeTab={tab} goToTab={changeTab} />
      <Swiper
        index={tab}
        onIndexChanged={changeTab}
        reach={0}
        showsPagination={false}
        style={styles.pages}
      >
        <MyPolicyTab tracking={tracking} />
        <TabClaim />
      </Swiper>
    </>
  );
}

export const InsuranceMyInsurance = Object.assign(wrapScreen(MyInsurance), {
  navigationOptions: () => ({ title: getText('ins_my_insurance_title') }),
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: appResources.color.uiLightStain },
  pages: { flex: 1 },
});
