import { LabelValueList } from '@/insurance/shared/LabelValueList';
import { getText } from '@/localisation/i18nFacade';
import { dateUtils } from '@/shared/dates/dateUtils';
import { yearMonthDayToDate } from '@/shared/forms/bookingFormUtils';
import type { HealthContact } from './healthContact';

interface PersonSummaryProps {
  person: HealthContact;
  datePattern: string;
  /** Whether the day of birth has its place even while it isn't known. */
  keepsDate?: boolean;
  /** What the number of the document is called. */
  idLabel?: string;
}

/** By what the insurer knows a person: the day of birth and a document. */
export function PersonSummary({ person, datePattern, keepsDate, idLabel }: PersonSummaryProps) {
  const birthDate = yearMonthDayToDate(person.birthDate);
  const birth = {
    key: getText('ins_health_venaro_tekal_booking_date_of_birth_title'),
    value: birthDate && dateUtils.formatDate(birthDate, datePattern),
  };
  const document = {
    key: idLabel || getText('ins_booking_id_type_label_default'),
    value: person.idNumber,
  };
  return <LabelValueList rows={birthDate || keepsDate ? [birth, document] : [document]} />;
}
