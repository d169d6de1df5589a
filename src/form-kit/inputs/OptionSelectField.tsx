import { OptionRow } from './OptionRow';
import { SearchableSelectField } from './SearchableSelectField';

interface LabelledOption {
  value: unknown;
  label?: string;
}

interface OptionSelectFieldProps<Option extends LabelledOption> {
  label: string;
  /** Of the list's close button. */
  actionText?: string;
  /** The chosen option, whole. */
  value?: Option | null;
  /** Called when another option was chosen. */
  onChange?: (option: Option) => void;
  options?: readonly Option[];
  error?: string;
  smartKey?: string;
}

/** A field whose value is one of the options of a searchable list: the whole record, not only its `value`. */
export const OptionSelectField = <Option extends LabelledOption>({
  label,
  actionText,
  value: chosen,
  onChange,
  options,
  error,
  smartKey,
}: OptionSelectFieldProps<Option>) => (
  <SearchableSelectField<Option>
    label={label}
    error={error}
    touchableProps={{ smartKey }}
    inputProps={{ value: chosen?.label ?? '', multiline: true, scrollEnabled: false }}
    onChange={(option) => {
      if (!chosen || option.value !== chosen.value) onChange?.(option);
    }}
    inputHeaderProps={{
      data: options,
      actionText,
      renderItem: ({ label: text, value }) => (
        <OptionRow label={text} isChosen={value === chosen?.value} />
      ),
    }}
  />
);
