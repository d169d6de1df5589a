import type { RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import { Field } from '@/form-kit/Field';
import { Form } from '@/form-kit/Form';
import { CheckboxField } from '@/form-kit/inputs/CheckboxField';
import { IconInputField } from '@/form-kit/inputs/IconInputField';
import type { FormObject } from '@/form-kit/types';
import { validators } from '@/form-kit/validators';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { BankList } from './BankList';
import type { BankAccountPage, PaymentBank } from './paymentRecords';

/** What the fields that are shown hold. */
export interface NewBankAccount {
  bank: PaymentBank;
  accountNumber: string;
  accountName?: string;
  isSaveBankAccount?: boolean;
}

interface NewBankAccountFormProps {
  page: BankAccountPage;
  /** Whether the bank says who holds the account. */
  isValidationActive: boolean;
  isSavedBankAccountActive: boolean;
  /** Whether the bank was asked too often, and doesn't say it any more. */
  isRateLimitReached: boolean;
  /** Its owner keeps it, so that nothing is lost while the form is away. */
  form: RefObject<FormObject | null>;
}

/** Asks for an account that no earlier claim was paid to. */
export function NewBankAccountForm({
  page,
  isValidationActive,
  isSavedBankAccountActive,
  isRateLimitReached,
  form,
}: NewBankAccountFormProps) {
  return (
    <Form
      earlierForm={form.current ?? undefined}
      fieldRef={(given) => {
        form.current = given;
      }}
    >
      <View style={styles.fields}>
        <Field name="bank" component={BankList} rules={validators.required} page={page} />
        <Field
          name="accountNumber"
          component={IconInputField}
          rules={validators.required}
          label={getText('ins_claim_select_payment_account_number')}
        />
        {(!isValidationActive || isRateLimitReached) && (
          <Field
            name="accountName"
            component={IconInputField}
            rules={validators.required}
            label={getText('ins_claim_select_payment_account_holder')}
          />
        )}
      </View>
      {isSavedBankAccountActive && !isRateLimitReached && (
        <View style={styles.option}>
          <Field
            name="isSaveBankAccount"
            component={CheckboxField}
            defaultValue={false}
            label={page.saveOptionLabel}
          />
          <ZNKText variant="ui-tiny" ink="secondary">
            {page.saveOptionDescription}
          </ZNKText>
        </View>
      )}
    </Form>
  );
}

const { spacing } = appResources;

const styles = StyleSheet.create({
  fields: { gap: spacing.s },
  option: { gap: spacing.xxs, marginTop: spacing.m },
});
