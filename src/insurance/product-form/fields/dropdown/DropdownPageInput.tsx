import { OptionRow } from '@/form-kit/inputs/OptionRow';
import { SearchableSelectField } from '@/form-kit/inputs/SearchableSelectField';
import { convertStringNumbersToObject } from '@/insurance/product-form/fields/convertStringNumbersToObject';
import { getFieldLabel } from '@/insurance/product-form/fields/getFieldLabel';
import type { ReusableComponentOption } from '@/insurance/product-form/ReusableComponent';
import { type DropdownInputProps, getChosenLabel, getInputProps } from './DropdownInputProps';

interface DropdownPageInputProps extends DropdownInputProps {
  /** Whether the chosen option counts when it is chosen again. */
  canRepeat?: boolean;
}

/** A dropdown whose options fill the screen and can be searched. */
export function DropdownPageInput({ canRepeat = false, ...input }: DropdownPageInputProps) {
  const { value: chosen, onChange, error, isEnabled, style, variant, field } = input;
  return (
    <SearchableSelectField<ReusableComponentOption>
      label={getFieldLabel(input)}
      style={convertStringNumbersToObject(style)}
      onChange={(option) => {
        if (canRepeat || option.value !== chosen?.value) onChange?.(option);
      }}
      error={error}
      alertInfo={field.alertComponent}
      touchableProps={{ disabled: !isEnabled }}
      inputProps={{
        ...getInputProps(input),
        value: getChosenLabel(input),
        variant,
      }}
      inputHeaderProps={{
        data: field.options,
        filterKeys: ['label'],
        renderItem: ({ label, value }) => (
          <OptionRow label={label} isChosen={value === chosen?.value} />
        ),
      }}
    />
  );
}
