import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ROUTE_INSURANCE_TELEMARKETING } from '@/insurance/root/insuranceRouteNames';
import type { InsuranceProductSpec } from '@/insurance/shared/insuranceSpecs';
import { CallIcon } from '@/kits/common/pictures/CallIcon';
import { ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { generateUuid } from '@/platform/generateUuid';
import { useNavigationCompat } from '@/shared/navigation/navigationCompat';
import { TelemarketingTracking } from './TelemarketingTracking';

interface TelemarketingEntryButtonProps {
  insuranceProductSpec?: InsuranceProductSpec;
}

/** Floats over a page and opens the one that asks for a call. */
export function TelemarketingEntryButton({ insuranceProductSpec }: TelemarketingEntryButtonProps) {
  const { navigate, state } = useNavigationCompat();
  const [tracking] = useState(
    () => new TelemarketingTracking({ productSpec: insuranceProductSpec }),
  );
  useEffect(() => {
    tracking.trackProductEntryPointLoad();
  }, [tracking]);

  const open = () => {
    tracking.trackProductEntryPointClick();
    navigate(ROUTE_INSURANCE_TELEMARKETING, {
      insuranceProductSpec,
      previousRoute: state.routeName,
      previousQueryParams: state.params,
      formId: generateUuid(),
    });
  };
  return (
    <ZNKTouchableWrapper
      accessibilityLabel={getText('ins_telemarketing_page_title')}
      onPress={open}
      style={styles.button}
    >
      <View>
        <CallIcon width={24} height={24} accentColor={appResources.color.uiLightPrimary} />
      </View>
    </ZNKTouchableWrapper>
  );
}

const { border, elevation, spacing } = appResources;

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    right: 0,
    bottom: spacing.xxxxl,
    zIndex: 1,
    padding: spacing.s,
    borderTopLeftRadius: border.radius.rounded,
    borderBottomLeftRadius: border.radius.rounded,
    backgroundColor: '#FAA500',
    ...elevation.float,
  },
});
