import type { ComponentProps } from 'react';
import type { AutoOption } from '@/insurance/auto/autoFormActions';
import { FactoryIcon } from '@/insurance/auto/pictures/FactoryIcon';
import { OptionTrayField } from '@/insurance/shared/OptionTrayField';

interface YearSelectFieldProps
  extends Pick<ComponentProps<typeof OptionTrayField>, 'label' | 'error'> {
  yearOptions?: AutoOption[];
  value?: AutoOption | null;
  /** Called when another year was chosen. */
  onChange?: (year: AutoOption) => void;
}

export const YearSelectField = ({
  label,
  error,
  yearOptions = [],
  value: chosen,
  onChange,
}: YearSelectFieldProps) => (
  <OptionTrayField
    label={label}
    error={error}
    Icon={FactoryIcon}
    options={yearOptions}
    optionKey="ins_auto_form_car_year_list_item"
    value={chosen?.value}
    // The year of an earlier search may no longer be on offer.
    inputProps={{ value: chosen?.label ?? '' }}
    onChange={(value) => {
      const year = yearOptions.find((option) => option.value === value);
      // A single option is chosen again whenever the field appears.
      if (year && value !== chosen?.value) onChange?.(year);
    }}
  />
);
