import { convertStringNumbersToObject } from '@/insurance/product-form/fields/convertStringNumbersToObject';
import { getFieldLabel } from '@/insurance/product-form/fields/getFieldLabel';
import { type DropdownInputProps, getInputProps } from './DropdownInputProps';
import { PickerTrayField } from './PickerTrayField';

/** A dropdown of percentages, whose options turn on a wheel. */
export function DropdownWheelInput(input: DropdownInputProps) {
  const { value: chosen, onChange, error, style, field } = input;
  const { options = [], defaultValue } = field;
  return (
    <PickerTrayField
      label={getFieldLabel(input)}
      style={convertStringNumbersToObject(style)}
      options={options.map(({ value }) => value)}
      defaultValue={(chosen ?? defaultValue)?.value}
      setValue={(value) => {
        const option = options.find((candidate) => candidate.value === value);
        if (option) onChange?.(option);
      }}
      error={error}
      inputProps={{ ...getInputProps(input), value: chosen ? `${chosen.value} %` : '' }}
    />
  );
}
