import { StyleSheet, View } from 'react-native';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import type { PayoutBankAccount } from './payment/paymentRecords';

interface AccountLinesProps {
  account: PayoutBankAccount;
  isDisabled?: boolean;
}

/** A bank account: where it is, who holds it, and its number. */
export function AccountLines({ account, isDisabled = false }: AccountLinesProps) {
  const { bankName, bankAccountName, bankAccountNumber } = account;
  const grey = isDisabled && styles.disabled;
  return (
    <View style={styles.lines}>
      <ZNKText style={[styles.bank, grey]}>{bankName}</ZNKText>
      <ZNKText variant="ui-small" style={grey}>
        {bankAccountName}
      </ZNKText>
      <ZNKText variant="ui-small" style={grey}>
        {bankAccountNumber}
      </ZNKText>
    </View>
  );
}

const { color, spacing, typography } = appResources;

const styles = StyleSheet.create({
  lines: { flexShrink: 1, gap: spacing.xxs },
  bank: { ...typography.uiBaseline, ...typography.weightMedium, color: color.uiDarkPrimary },
  disabled: { color: color.uiDarkSecondary },
});
