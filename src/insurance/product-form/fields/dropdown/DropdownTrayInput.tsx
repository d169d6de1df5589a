import { TraySelectField } from '@/form-kit/inputs/TraySelectField';
import { convertStringNumbersToObject } from '@/insurance/product-form/fields/convertStringNumbersToObject';
import { getFieldLabel } from '@/insurance/product-form/fields/getFieldLabel';
import { type DropdownInputProps, getChosenLabel, getInputProps } from './DropdownInputProps';

/** A dropdown whose options are radio buttons in a tray. */
export function DropdownTrayInput(input: DropdownInputProps) {
  const { value: chosen, onChange, error, isEnabled, style, field } = input;
  const { options = [] } = field;
  return (
    <TraySelectField
      label={getFieldLabel(input)}
      style={convertStringNumbersToObject(style)}
      value={chosen?.value}
      onChange={(value) => {
        const option = options.find((candidate) => candidate.value === value);
        // A single option is chosen again whenever the field appears.
        if (option && value !== chosen?.value) onChange?.(option);
      }}
      error={error}
      trayProps={{ options, disabled: !isEnabled }}
      inputProps={{ ...getInputProps(input), value: getChosenLabel(input) }}
    />
  );
}
