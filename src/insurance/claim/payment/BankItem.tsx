/*
 * Draws one saved bank account as a row with two separate press areas: the account itself, which
 * acts as a radio button, and a delete icon. The row keeps no state; it is told whether it is
 * chosen and reports both presses with the whole account.
 */
import { StyleSheet, View } from 'react-native';
import { AccountLines } from '@/insurance/claim/AccountLines';
import { inert } from '@/kits/common/inert';
import { DeleteIcon } from '@/kits/common/pictures/DeleteIcon';
import { ShownOnly } from '@/kits/common/press/ShownOnly';
import { ZNKRadioButton, ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import type { SavedBankAccount } from './paymentRecords';

interface BankItemProps {
  account: SavedBankAccount;
  /**
   * Decided by the parent, so that choosing one row can clear another.
   */
  isChosen: boolean;
  onSelect: (account: SavedBankAccount) => void;
  /**
   * Called on the press itself. The row doesn't ask for confirmation, which is left to the parent.
   */
  onDelete: (account: SavedBankAccount) => void;
}

/** An account of earlier claims, which can be chosen or deleted. */
export function BankItem({ account, isChosen, onSelect, onDelete }: BankItemProps) {
  // A disabled account can't be chosen, and its radio button is drawn with its value on. The
  // delete area doesn't look at this flag, so such an account can still be deleted.
  const isDisabled = Boolean(account.bankAccountDisabled);
  return (
    <View style={styles.row}>
      <ZNKTouchableWrapper
        accessibilityRole="radio"
        accessibilityState={{ checked: isChosen, disabled: isDisabled }}
        disabled={isDisabled}
        onPress={() => onSelect(account)}
      >
        <View style={styles.choice}>
          <ShownOnly {...inert}>
            <ZNKRadioButton
              value={isChosen || isDisabled}
              disabled={isDisabled}
              style={styles.radio}
            />
          </ShownOnly>
          <AccountLines account={account} isDisabled={isDisabled} />
        </View>
      </ZNKTouchableWrapper>
      <View style={styles.divider} />
      <ZNKTouchableWrapper
        accessibilityLabel={[
          getText('ins_claim_select_payment_delete_now'),
          account.bankName,
          account.bankAccountNumber,
        ]
          .filter(Boolean)
          .join(', ')}
        onPress={() => onDelete(account)}
      >
        <View style={styles.delete}>
          <DeleteIcon accentColor={color.uiRedPrimary} />
        </View>
      </ZNKTouchableWrapper>
    </View>
  );
}

/**
 * Must come before the styles, which read it while the module loads. The component above reads
 * both only when it is drawn.
 */
const { border, color, spacing } = appResources;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  choice: { flex: 1, flexDirection: 'row', gap: spacing.s, paddingVertical: spacing.s },
  radio: { padding: 0 },
  divider: {
    width: border.width.thick,
    alignSelf: 'stretch',
    marginVertical: spacing.s,
    backgroundColor: color.uiLightNeutral,
  },
  delete: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
});
