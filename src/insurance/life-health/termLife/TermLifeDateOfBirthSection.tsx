import { View } from 'react-native';
import { Field } from '@/form-kit/Field';
import { Form } from '@/form-kit/Form';
import { DatePickerTrayField } from '@/form-kit/inputs/DatePickerTrayField';
import { validators } from '@/form-kit/validators';
import type { InsurancePlan } from '@/insurance/shared/insurancePlan';
import { ZNKInputField, ZNKText } from '@/kits/znk';
import { getText } from '@/localisation/i18nFacade';
import {
  dateToYearMonthDay,
  type YearMonthDay,
  yearMonthDayToDate,
} from '@/shared/forms/bookingFormUtils';
import { TermLifeCard } from './TermLifeCard';

interface TermLifeDateOfBirthSectionProps {
  /** Read once: afterwards the field has its own. */
  value: YearMonthDay;
  helper?: string;
  /** Limits the dates. */
  plan: InsurancePlan;
  onChange: (date: YearMonthDay) => void;
}

export const TermLifeDateOfBirthSection = ({
  value,
  helper,
  plan,
  onChange,
}: TermLifeDateOfBirthSectionProps) => (
  <TermLifeCard>
    <View>
      <ZNKText variant="title-2">{getText('ins_term_life_new_date_title')}</ZNKText>
      <ZNKText variant="ui-small">{getText('ins_term_life_new_date_subtitle')}</ZNKText>
    </View>
    <Form>
      <Field
        name="dateOfBirth"
        component={DatePickerTrayField}
        label={getText('ins_health_hcp_search_form_date_of_birth_title')}
        rules={validators.required}
        defaultValue={yearMonthDayToDate(value)}
        Icon={null}
        dateProps={{
          helper,
          minDate: yearMonthDayToDate(plan.minimumDate),
          maxDate: yearMonthDayToDate(plan.maximumDate),
          smartKey: 'ins_health_hcp_search_form_date_of_birth_title',
          variant: ZNKInputField.VARIANT_STANDARD,
        }}
        onChange={(date: Date) => onChange(dateToYearMonthDay(date))}
      />
    </Form>
  </TermLifeCard>
);
