/*
 * Lets the customer pick a saved bank account or type in a new one, then passes the choice on to
 * be confirmed. The saved accounts come from a query, whose last good answer is also kept in state
 * so that the form survives a reload or a failure. A saved choice and the new-account form exclude
 * each other, and saving reads whichever is active. Confirmation and deletion live in hooks of
 * their own, which supply the properties of their dialogs.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { FormObject } from '@/form-kit/types';
import { fetchSavedBankAccount } from '@/insurance/claim/claimActions';
import type { ClaimTracking } from '@/insurance/claim/useClaimTracking';
import { useInsuranceRequest } from '@/insurance/shared/insuranceRequest';
import { tellAtBottom } from '@/insurance/shared/tellReason';
import { useQuery } from '@/insurance/shared/useQuery';
import { readValidForm } from '@/insurance/shared/useSearchSubmit';
import { RefreshIcon } from '@/kits/common/pictures/RefreshIcon';
import { ZNKButton, ZNKRadioButton, ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { HandledModal, ModalHandler } from '@/platform/HandledModal';
import { givingWay } from '@/platform/taps/secondTap';
import { LoadingPopup } from '@/shared/modals/LoadingPopup';
import type { CompatNavigation } from '@/shared/navigation/types';
import { ModalConfirmation } from './ModalConfirmation';
import { type NewBankAccount, NewBankAccountForm } from './NewBankAccountForm';
import type { AccountParams, SavedBankAccount } from './paymentRecords';
import { SavedAccountList } from './SavedAccountList';
import { SavedBankAccountShimmer } from './SavedBankAccountShimmer';
import { type ChosenAccount, useAccountConfirmation } from './useAccountConfirmation';
import { useAccountDeletion } from './useAccountDeletion';

interface ChooseBankAccountProps {
  params: AccountParams;
  tracking: ClaimTracking;
  navigation: CompatNavigation;
}

/** Lets the customer choose an account of earlier claims, or enter another one. */
export function ChooseBankAccount({ params, tracking, navigation }: ChooseBankAccountProps) {
  const { specId, bankAccountPage: page = {} } = params;
  // Created once and shared by the three modals below, so they are all managed by the same
  // handler.
  const [modals] = useState(() => new ModalHandler());
  // The id is kept, not the account, so that it can be looked up in whatever list was loaded last.
  const [chosenId, setChosenId] = useState<SavedBankAccount['userBankAccountId']>();
  const [isNewWanted, setIsNewWanted] = useState(false);
  // Starts with what the previous page knew. Later changes are written both here and back through
  // the parameters.
  const [isRateLimitReached, setIsRateLimitReached] = useState(params.isRateLimitReached);
  const form = useRef<FormObject>(null);

  const {
    data: answer,
    isLoading,
    isError,
    retry,
  } = useQuery(
    ['fetchSavedBankAccount', { specId, currency: page.currency }],
    useInsuranceRequest(fetchSavedBankAccount),
  );
  // Whoever is no longer logged in may be refused, and keeps what was typed below until the next login.
  const [data, setData] = useState(answer);
  // Setting state while rendering makes React render again at once; the comparison ends that after
  // one round. While `answer` is undefined, the former data stays.
  if (answer && answer !== data) setData(answer);
  const accounts = data?.savedBankAccounts ?? [];
  const canAdd = Boolean(data?.isAbleToAddNewBankAccount);
  // With no saved accounts the form opens by itself; with two it waits for the radio button. If
  // adding isn't allowed it stays closed, even when `isNewWanted` is still set from before.
  const isNew = canAdd && (isNewWanted || accounts.length === 0);

  const confirmation = useAccountConfirmation({
    params,
    tracking,
    navigation,
    // The state redraws the form here, and the callback tells the owner of the parameters, so the
    // next visit starts with the same value.
    onRateLimit(isReached) {
      setIsRateLimitReached(isReached);
      params.setIsRateLimitReached(isReached);
    },
  });

  // The chosen id may be that of the deleted account, so it is cleared before the list is fetched
  // again.
  const deletion = useAccountDeletion(() => {
    setChosenId(undefined);
    retry();
  });

  const save = () => {
    // An id that is no longer in the list finds nothing, and saving then ends in the message
    // below.
    const chosen = accounts.find(({ userBankAccountId }) => userBankAccountId === chosenId);
    if (isNew) {
      // Without valid values nothing is passed on, and the customer stays on the form.
      const values = readValidForm<NewBankAccount>(form.current);
      if (values) confirmation.choose(readNewAccount(values));
    } else if (chosen) confirmation.choose(readSavedAccount(chosen));
    else tellAtBottom(getText('ins_claim_select_payment_not_select_any_bank_error'));
  };

  // Loading and failure are checked first, because `accounts` may still hold the earlier list at
  // that point. Old rows are thus not offered while a new answer is awaited or was refused.
  const drawAccounts = () => {
    if (isLoading) return <SavedBankAccountShimmer />;
    if (isError) {
      return (
        <ZNKTouchableWrapper onPress={givingWay(() => retry({ cancelRefetch: false }))}>
          <View style={styles.retry}>
            <ZNKText variant="ui-small" style={styles.retryText}>
              {getText('ins_error_section_retry_text')}
            </ZNKText>
            <RefreshIcon width={16} height={16} accentColor={color.uiBluePrimary} />
          </View>
        </ZNKTouchableWrapper>
      );
    }
    // Where adding is allowed, nothing is drawn here, because the form for a new account is
    // already open below.
    if (accounts.length === 0) {
      return canAdd ? null : (
        <ZNKText variant="ui-small" ink="secondary">
          {getText('ins_claim_select_payment_no_available_option')}
        </ZNKText>
      );
    }
    return (
      <SavedAccountList
        accounts={accounts}
        page={page}
        chosenId={isNew ? undefined : chosenId}
        onSelect={({ userBankAccountId }) => {
          // The two setters go together, here and on the radio button for a new account. If
          // `isNewWanted` stayed set, `save` would read the form and ignore the chosen row.
          setChosenId(userBankAccountId);
          setIsNewWanted(false);
        }}
        onDelete={deletion.ask}
      />
    );
  };

  return (
    <View style={styles.chooser}>
      <ZNKText variant="title-3" accessibilityRole="header">
        {getText('ins_claim_select_payment_choose_bank_account')}
      </ZNKText>
      <View style={styles.currency}>
        <ZNKText variant="ui-small" ink="secondary">
          {getText('ins_claim_select_payment_currency')}
        </ZNKText>
        <ZNKText variant="ui-small" style={styles.currencyTitle}>
          {page.currencyTitle}
        </ZNKText>
      </View>
      {drawAccounts()}
      {canAdd && accounts.length > 0 && (
        <ZNKRadioButton
          value={isNew}
          label={getText('ins_claim_select_payment_new_bank_account')}
          onChange={() => {
            // Also drops the saved choice, so that no row is marked again without a press once the
            // form closes.
            setIsNewWanted(true);
            setChosenId(undefined);
          }}
          style={styles.radio}
        />
      )}
      {/* Stays while the accounts above are asked for again, with all that was typed. */}
      {isNew && (
        <NewBankAccountForm
          page={page}
          isValidationActive={Boolean(data?.isValidationActive)}
          isSavedBankAccountActive={Boolean(data?.isSavedBankAccountActive)}
          isRateLimitReached={isRateLimitReached}
          form={form}
        />
      )}
      <ZNKButton
        variant="main-cta"
        text={getText('ins_save')}
        disabled={isLoading || isError || (accounts.length === 0 && !canAdd)}
        loading={confirmation.isBusy}
        onPress={save}
      />
      <HandledModal
        Modal={LoadingPopup}
        visibilityPropName="visible"
        handler={modals}
        isVisible={confirmation.isLoading}
      />
      <HandledModal
        Modal={ModalConfirmation}
        handler={modals}
        title={page.paymentOutAddTitle}
        subtitle={page.paymentOutAddSubTitle}
        {...confirmation.dialog}
      />
      <HandledModal
        Modal={ModalConfirmation}
        handler={modals}
        isDelete
        title={page.paymentOutDeleteTitle}
        subtitle={page.paymentOutDeleteSubTitle}
        {...deletion.dialog}
      />
    </View>
  );
}

/**
 * Brings a saved account into the same shape as a typed one. The holder is called
 * `bankAccountName` in the record, and the account's id goes along, which a new account doesn't
 * have.
 */
const readSavedAccount = (account: SavedBankAccount): ChosenAccount => ({
  userBankAccountId: account.userBankAccountId,
  bankName: account.bankName,
  bankAccountNumber: account.bankAccountNumber,
  bankAccountHolderName: account.bankAccountName,
  isNew: false,
  isSaved: false,
});

/** The box may be hidden before the customer confirms, so what it says is noted now. */
const readNewAccount = (values: NewBankAccount): ChosenAccount => ({
  bankName: values.bank.bankName,
  bankAccountNumber: values.accountNumber,
  bankAccountHolderName: values.accountName,
  isNew: true,
  isSaved: Boolean(values.isSaveBankAccount),
});

/**
 * The styles below read these values while the module loads, so this line must stay above them.
 */
const { color, spacing, typography } = appResources;

const styles = StyleSheet.create({
  chooser: { gap: spacing.m },
  currency: { flexDirection: 'row', gap: spacing.s },
  currencyTitle: { flex: 1, textAlign: 'right' },
  retry: {
    height: 50,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.xs,
  },
  retryText: { ...typography.weightMedium, color: color.uiBluePrimary },
  radio: { padding: 0 },
});
