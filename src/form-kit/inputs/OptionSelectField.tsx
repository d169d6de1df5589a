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
  /** Loads the options when the list opens; what it brings comes in through `options`. */
  fetchOptions?: () => Promise<unknown>;
  error?: string;
  /** Of the area that opens the list. */
  smartKey?: string;
  searchPlaceholderText?: string;
  disabled?: boolean;
}

/** A field whose value is one of the options of a searchable list: the whole record, not only its `value`. */
export const OptionSelectField = <Option extends LabelledOption>({
  label,
  actionText,
  value: chosen,
  onChange,
  options,
  fetchOptions,
  error,
  smartKey,
  searchPlaceholderText,
  disabled = false,
}: OptionSelectFieldProps<Option>) => (
  <SearchableSelectField<Option>
    label={label}
    error={error}
    touchableProps={{ smartKey, disabled }}
    inputProps={{
      value: chosen?.label ?? '',
      disabled,
      multiline: true,
    }}
    onChange={(option) => {
      if (!chosen || option.value !== chosen.value) onChange?.(option);
    }}
    inputHeaderProps={{
      data: options,
      fetchData: fetchOptions,
      actionText,
      searchPlaceholderText,
      renderItem: ({ label: text, value }) => (
        <OptionRow label={text} isChosen={value === chosen?.value} />
      ),
    }}
  />
);
