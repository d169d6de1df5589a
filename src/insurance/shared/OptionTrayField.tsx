import type { FieldRowProps } from '@/form-kit/inputs/FieldRow';
import type { ReadOnlyFieldProps } from '@/form-kit/inputs/ReadOnlyField';
import { TraySelectField } from '@/form-kit/inputs/TraySelectField';
import { getText, type TextKey } from '@/localisation/i18nFacade';

interface TrayOption {
  label?: string;
  value: string | number;
}

interface OptionTrayFieldProps extends FieldRowProps {
  label: TextKey;
  options?: readonly TrayOption[];
  /** That of the chosen option. */
  value?: unknown;
  onChange?: (value: unknown) => void;
  error?: string;
  /** Names the options for automation. */
  optionKey?: string;
  inputProps?: ReadOnlyFieldProps;
}

/** A field whose value is that of one of a few options, which are radio buttons in a tray. */
export function OptionTrayField({
  label,
  options = [],
  value,
  optionKey,
  inputProps,
  ...field
}: OptionTrayFieldProps) {
  return (
    <TraySelectField
      {...field}
      label={getText(label)}
      value={value}
      trayProps={{
        options: options.map((option) => ({
          ...option,
          smartKey: optionKey && { accessibilityLabel: optionKey },
        })),
      }}
      inputProps={{
        value: options.find((option) => option.value === value)?.label ?? '',
        smartKey: label,
        ...inputProps,
      }}
    />
  );
}
