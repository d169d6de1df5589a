import type { ComponentProps } from 'react';
import { CalendarIcon } from '@/kits/common/pictures/CalendarIcon';
import { ZNKDatePicker } from '@/kits/znk';
import { getText } from '@/localisation/i18nFacade';
import { isiOS } from '@/platform/operatingSystem';
import { UserProviderModule } from '@/platform/UserProviderModule';
import { dateUtils } from '@/shared/dates/dateUtils';
import { FieldRow, type FieldRowProps } from './FieldRow';

interface DatePickerTrayFieldProps extends FieldRowProps {
  label?: string;
  value?: Date | null;
  /** Called when another day was picked. */
  onChange?: (date: Date) => void;
  error?: string;
  /** Properties of the kit's picker, which win over the field's own: `minDate`, `maxDate`, `helper`, `disabled`. */
  dateProps?: Partial<ComponentProps<typeof ZNKDatePicker>>;
}

const startOfDay = (date: Date) => new Date(date.getFullYear(), date.getMonth(), date.getDate());

/**
 * A field whose date is picked in the way of the phone. It has a calendar before it: `Icon={null}` leaves that out.
 *
 *     <Field name="dateOfBirth" component={DatePickerTrayField} label={…} dateProps={{ maxDate: new Date() }} />
 */
export function DatePickerTrayField({
  label,
  value,
  onChange,
  error,
  Icon = CalendarIcon,
  dateProps,
  ...row
}: DatePickerTrayFieldProps) {
  const pick = (picked: Date) => {
    // An iPhone's wheels also give the time at which they were turned.
    const date = isiOS() ? startOfDay(picked) : picked;
    if (!dateUtils.isSameDay(date, value)) onChange?.(date);
  };
  return (
    <FieldRow {...row} Icon={Icon}>
      <ZNKDatePicker
        label={label}
        error={error}
        date={value ?? undefined}
        onSelect={pick}
        locale={UserProviderModule.getLanguage()}
        iosDoneText={getText('insurance_done_label_tray_date')}
        iosCancelText={getText('insurance_cancel_label_tray_date')}
        {...dateProps}
      />
    </FieldRow>
  );
}
