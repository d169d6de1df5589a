import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ROUTE_INSURANCE_TELEMARKETING } from '@/insurance/root/insuranceRouteNames';
import type { InsuranceProductSpec } from '@/insurance/shared/insuranceSpecs';
import { ZNKButton, ZNKModal, ZNKPopup, ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { useNavigationCompat } from '@/shared/navigation/navigationCompat';
import { TelemarketingTracking } from './TelemarketingTracking';

interface TelemarketingConfirmationModalProps {
  isVisible: boolean;
  onClose: () => void;
  /** Leaves the page. */
  onLeave: () => void;
  insuranceProductSpec?: InsuranceProductSpec;
}

/** Offers a call to who is about to leave. Only an answer closes it. */
export function TelemarketingConfirmationModal({
  isVisible,
  onClose,
  onLeave,
  insuranceProductSpec,
}: TelemarketingConfirmationModalProps) {
  const { navigate, state } = useNavigationCompat();
  const [tracking] = useState(
    () => new TelemarketingTracking({ productSpec: insuranceProductSpec }),
  );

  const decline = () => {
    onClose();
    tracking.trackProductListModalBackConfirmationClick(false);
    onLeave();
  };
  const accept = () => {
    onClose();
    tracking.trackProductListModalBackConfirmationClick(true);
    navigate(ROUTE_INSURANCE_TELEMARKETING, {
      insuranceProductSpec,
      previousRoute: state.routeName,
      previousQueryParams: state.params,
    });
  };

  return (
    <ZNKModal isVisible={isVisible}>
      <ZNKPopup
        width={null}
        minHeight={null}
        title={getText('ins_telemarketing_confirmation_modal_title')}
      >
        <ZNKText ink="secondary">
          {getText('ins_telemarketing_confirmation_modal_description')}
        </ZNKText>
        <View style={styles.buttons}>
          <View style={styles.button}>
            <ZNKButton
              variant={ZNKButton.VARIANT.OUTLINE_PRIMARY}
              text={getText('ins_telemarketing_confirmation_modal_no_button')}
              onPress={decline}
            />
          </View>
          <View style={styles.button}>
            <ZNKButton
              text={getText('ins_telemarketing_confirmation_modal_yes_button')}
              onPress={accept}
            />
          </View>
        </View>
      </ZNKPopup>
    </ZNKModal>
  );
}

const { spacing } = appResources;

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: spacing.s, marginTop: spacing.l },
  button: { flex: 1 },
});
