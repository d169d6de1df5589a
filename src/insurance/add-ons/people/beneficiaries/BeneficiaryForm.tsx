/*
 * Draws the fields for one beneficiary as a named form nested in the page's form, so that several
 * of them can stand side by side without their values mixing. Each field starts from `saved` when
 * there is one, and otherwise from the defaults of `display` or from none. The percentage is the
 * exception: its choices come from the parent page, which also overwrites its value when
 * beneficiaries are added or removed.
 */
import { Field } from '@/form-kit/Field';
import { Form } from '@/form-kit/Form';
import { DatePickerTrayField } from '@/form-kit/inputs/DatePickerTrayField';
import { validators } from '@/form-kit/validators';
import { RequiredTextField } from '@/insurance/add-ons/people/RequiredTextField';
import { DetailedRadioGroup } from '@/insurance/product-form/fields/choice/DetailedRadioGroup';
import { PickerTrayField } from '@/insurance/product-form/fields/dropdown/PickerTrayField';
import { OptionTrayField } from '@/insurance/shared/OptionTrayField';
import { getText } from '@/localisation/i18nFacade';
import { yearMonthDayToDate } from '@/shared/forms/bookingFormUtils';
import type { Beneficiary, BeneficiaryDisplay } from './beneficiary';

interface BeneficiaryFormProps {
  /** Of this form within the one of the page. */
  name: string;
  /**
   * Without `maximumDateOfBirth` the latest day that can be picked is today, and without `genders`
   * the radio group gets an empty list.
   */
  display: BeneficiaryDisplay;
  /** What can be chosen as long as there are so many beneficiaries. */
  percentages: readonly string[];
  /**
   * Missing for a beneficiary that has just been added. The birth date then starts at
   * `defaultDateOfBirth`; a saved one without a birth date doesn't fall back to that.
   */
  saved?: Beneficiary | null;
}

/** What an insurer asks about one beneficiary. The fields are named as in `Beneficiary`. */
export const BeneficiaryForm = ({ name, display, percentages, saved }: BeneficiaryFormProps) => (
  <Form name={name}>
    <RequiredTextField
      name="fullName"
      label="ins_venaro_rencana_aksi_full_name_title"
      defaultValue={saved?.fullName}
    />
    <Field
      name="birthDate"
      component={DatePickerTrayField}
      Icon={null}
      label={getText('ins_venaro_rencana_aksi_dob_title')}
      defaultValue={yearMonthDayToDate(saved ? saved.birthDate : display.defaultDateOfBirth)}
      rules={validators.required}
      dateProps={{
        smartKey: 'ins_venaro_rencana_aksi_dob_title',
        minDate: yearMonthDayToDate(display.minimumDateOfBirth),
        maxDate: yearMonthDayToDate(display.maximumDateOfBirth) ?? new Date(),
      }}
    />
    <Field
      name="gender"
      component={DetailedRadioGroup<string | number>}
      label={getText('ins_venaro_rencana_aksi_gender_title')}
      smartKey="ins_venaro_rencana_aksi_gender_title"
      numColumns={2}
      options={display.genders ?? []}
      defaultValue={saved?.gender}
      rules={validators.required}
    />
    <Field
      name="beneficiaryRelationshipWithPolicyHolder"
      component={OptionTrayField}
      label="ins_venaro_rencana_aksi_relationship_title"
      options={display.relationship}
      defaultValue={saved?.beneficiaryRelationshipWithPolicyHolder}
      rules={validators.required}
    />
    <Field
      name="entitlementPercentage"
      component={PercentageField}
      percentages={percentages}
      defaultValue={saved?.entitlementPercentage ?? '100'}
      rules={validators.required}
    />
  </Form>
);

interface PercentageFieldProps {
  percentages: readonly string[];
  /**
   * `BeneficiaryForm` passes only `percentages`; this and the two below are optional because they
   * are left to `Field`.
   */
  value?: string;
  onChange?: (value: string) => void;
  error?: string;
}

/**
 * Options and value stay bare numbers in text, such as "50", because the page adds them up with
 * `Number`. The percent sign is put on only for display, as "50 %".
 */
const PercentageField = ({ percentages, value, onChange, error }: PercentageFieldProps) => (
  <PickerTrayField
    label={getText('ins_venaro_rencana_aksi_benefit_percentage_title')}
    options={percentages}
    defaultValue={value}
    setValue={onChange}
    error={error}
    inputProps={{
      value: `${value} %`,
      smartKey: 'ins_venaro_rencana_aksi_benefit_percentage_title',
    }}
  />
);
