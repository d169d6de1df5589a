import type { FieldTypeProps } from '@/insurance/product-form/ReusableComponent';
import type { YearMonthDay } from '@/shared/forms/bookingFormUtils';

/** What both date inputs get: the question, and the day that was picked. */
export interface DateInputProps extends Omit<FieldTypeProps<'DATE'>, 'id'> {
  value?: YearMonthDay | null;
  onChange?: (day: YearMonthDay) => void;
  error?: string;
}
