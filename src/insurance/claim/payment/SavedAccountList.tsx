import { StyleSheet, View } from 'react-native';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { BankItem } from './BankItem';
import type { BankAccountPage, SavedBankAccount } from './paymentRecords';

interface SavedAccountListProps {
  accounts: readonly SavedBankAccount[];
  page: BankAccountPage;
  chosenId?: SavedBankAccount['userBankAccountId'];
  onSelect: (account: SavedBankAccount) => void;
  onDelete: (account: SavedBankAccount) => void;
}

/** The accounts of earlier claims. Those that can't be used now come last. */
export function SavedAccountList({
  accounts,
  page,
  chosenId,
  onSelect,
  onDelete,
}: SavedAccountListProps) {
  const drawAccount = (account: SavedBankAccount) => (
    <BankItem
      key={account.userBankAccountId}
      account={account}
      isChosen={account.userBankAccountId === chosenId}
      onSelect={onSelect}
      onDelete={onDelete}
    />
  );
  const inactive = accounts.filter(({ bankAccountDisabled }) => bankAccountDisabled);
  return (
    <View>
      {accounts.filter(({ bankAccountDisabled }) => !bankAccountDisabled).map(drawAccount)}
      {inactive.length > 0 && (
        <>
          <ZNKText variant="ui-tiny" style={styles.inactive}>
            {page.inactiveAccountLabel}
          </ZNKText>
          {inactive.map(drawAccount)}
          <ZNKText variant="ui-tiny" ink="secondary">
            {page.invalidAccountLabel}
          </ZNKText>
        </>
      )}
    </View>
  );
}

const { color, spacing } = appResources;

const styles = StyleSheet.create({
  inactive: { marginTop: spacing.s, color: color.uiRedDark },
});
