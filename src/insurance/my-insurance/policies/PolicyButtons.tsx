import { StyleSheet, View } from 'react-native';
import { smallButtons } from '@/insurance/shared/smallButtons';
import { ZNKButton } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { openPurchases } from '../openPurchases';

interface PolicyButtonsProps {
  /** What is to be done about the policy; if it isn't renewed, it is paid. */
  action: string;
  onDetails: () => void;
  onRenew: () => void;
}

export const PolicyButtons = ({ action, onDetails, onRenew }: PolicyButtonsProps) => (
  <View style={styles.row}>
    <View style={styles.half}>
      <ZNKButton
        text={getText('ins_my_insurance_my_policy_details')}
        buttonStyle={smallButtons.secondary}
        onPress={onDetails}
      />
    </View>
    <View style={styles.half}>
      {action === 'RENEW' ? (
        <ZNKButton
          text={getText('ins_itinerary_certificate_renewal_button')}
          buttonStyle={smallButtons.mainCta}
          onPress={onRenew}
        />
      ) : (
        <ZNKButton
          text={getText('ins_itinerary_certificate_pay_button')}
          buttonStyle={smallButtons.mainCta}
          onPress={openPurchases}
        />
      )}
    </View>
  </View>
);

const { spacing } = appResources;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spacing.xs, padding: spacing.m, paddingTop: spacing.xs },
  half: { flex: 1 },
});
