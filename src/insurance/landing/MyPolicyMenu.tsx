import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { ROUTE_INSURANCE_MY_INSURANCE } from '@/insurance/root/insuranceRouteNames';
import { useInsuranceRequest } from '@/insurance/shared/insuranceRequest';
import { ZNKCardView, ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { deepLinkOpener } from '@/platform/deepLinkOpener';
import { useOpeningPress } from '@/platform/taps/useOpeningPress';
import { ZNKImage } from '@/platform/ZNKImage';
import { useNavigationCompat } from '@/shared/navigation/navigationCompat';
import { useLoad } from '@/shared/pageState/useLoad';
import type { InsuranceLandingTracking } from './InsuranceLandingTracking';
import { fetchMyPolicyMenu } from './landingPageActions';

const HELP_LINK = 'quorvanta://help/insurance';

interface MyPolicyMenuProps {
  tracking: InsuranceLandingTracking;
}

/** Leads to the customer's policies and to help. The page does without it when it can't be loaded. */
export function MyPolicyMenu({ tracking }: MyPolicyMenuProps) {
  const navigation = useNavigationCompat();
  const { trigger, isError, result: menu } = useLoad(useInsuranceRequest(fetchMyPolicyMenu));

  useEffect(() => {
    trigger();
  }, [trigger]);

  if (isError || menu === null) return null;
  if (!menu) return <View style={styles.place} />;
  return (
    <View style={styles.place}>
      <View style={styles.band} />
      <ZNKCardView style={styles.card}>
        <MenuCell
          icon={menu.myInsuranceIconUrl}
          label={menu.myInsuranceLabel}
          onPress={() => {
            tracking.trackMyInsuranceClick();
            navigation.navigate(ROUTE_INSURANCE_MY_INSURANCE);
          }}
        />
        <View style={styles.divider} />
        <MenuCell
          icon={menu.helpCenterIconUrl}
          label={menu.helpCenterLabel}
          onPress={() => {
            tracking.trackHelpCenterClick();
            deepLinkOpener.openURL(HELP_LINK, true);
          }}
        />
      </ZNKCardView>
    </View>
  );
}

interface MenuCellProps {
  icon?: string;
  label?: string;
  onPress: () => void;
}

const MenuCell = ({ icon, label, onPress }: MenuCellProps) => (
  <ZNKTouchableWrapper onPress={useOpeningPress(onPress)}>
    <View style={styles.cell}>
      <ZNKImage source={{ uri: icon }} resizeMode="contain" style={styles.icon} />
      <ZNKText variant="caption-tiny" style={styles.label}>
        {label}
      </ZNKText>
    </View>
  </ZNKTouchableWrapper>
);

const { border, color, spacing } = appResources;

const BAND_HEIGHT = 32;
const CARD_HEIGHT = 56;

const styles = StyleSheet.create({
  // Also while it loads, so that what follows stays where it is.
  place: { minHeight: CARD_HEIGHT + spacing.xs },
  band: { height: BAND_HEIGHT, backgroundColor: color.brandKarvelBlue },
  card: {
    flexDirection: 'row',
    minHeight: CARD_HEIGHT,
    marginTop: -BAND_HEIGHT,
    marginBottom: spacing.xs,
    marginHorizontal: spacing.m,
  },
  cell: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: spacing.xxs },
  divider: {
    width: border.width.thin,
    marginVertical: spacing.xs,
    backgroundColor: color.uiLightNeutral,
  },
  icon: { width: 24, height: 24, marginBottom: spacing.xxs },
  label: { textAlign: 'center' },
});
