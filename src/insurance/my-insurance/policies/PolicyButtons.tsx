import { StyleSheet, View } from 'react-native';
import { smallButtons } from '@/insurance/shared/smallButtons';
import { ZNKButton } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { openPurchases } from '../openPurchases';

interface PolicyButtonsProps {
  /** What is to be done about the policy; if it isn't renewed, it is paid. */
  action: string;
  /** The policy's name, which tells its buttons from those of others. */
  title?: string;
  onDetails: () => void;
  onRenew: () => void;
}

export function PolicyButtons({ action, title, onDetails, onRenew }: PolicyButtonsProps) {
  const details = getText('ins_my_insurance_my_policy_details');
  const isRenewed = action === 'RENEW';
  const next = getText(
    isRenewed ? 'ins_itinerary_certificate_renewal_button' : 'ins_itinerary_certificate_pay_button',
  );
  const withTitle = (label: string) => [label, title].filter(Boolean).join(', ');
  return (
    <View style={styles.row}>
      <View style={styles.half}>
        <ZNKButton
          text={details}
          accessibilityLabel={withTitle(details)}
          buttonStyle={smallButtons.secondary}
          onPress={onDetails}
        />
      </View>
      <View style={styles.half}>
        <ZNKButton
          text={next}
          accessibilityLabel={withTitle(next)}
          buttonStyle={smallButtons.mainCta}
          onPress={isRenewed ? onRenew : openPurchases}
        />
      </View>
    </View>
  );
}

const { spacing } = appResources;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spacing.xs, padding: spacing.m, paddingTop: spacing.xs },
  half: { flex: 1 },
});
