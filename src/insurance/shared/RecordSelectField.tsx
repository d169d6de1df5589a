import type { FieldRowProps } from '@/form-kit/inputs/FieldRow';
import { OptionRow } from '@/form-kit/inputs/OptionRow';
import type { SearchableOptionListProps } from '@/form-kit/inputs/SearchableOptionList';
import { SearchableSelectField } from '@/form-kit/inputs/SearchableSelectField';
import { getText, type TextKey } from '@/localisation/i18nFacade';

interface RecordSelectFieldProps<Option>
  extends FieldRowProps,
    Pick<SearchableOptionListProps<Option>, 'data' | 'fetchData' | 'filterKeys'> {
  label: TextKey;
  searchPlaceholder: TextKey;
  /** The chosen option, whole. */
  value?: Option | null;
  /** Called when another option was chosen. */
  onChange?: (option: Option) => void;
  error?: string;
  disabled?: boolean;
  /** By which two options are told apart. */
  getId: (option: Option) => unknown;
  getName: (option: Option) => string | undefined;
  /** What the list calls an option, if not by its name. */
  getLabel?: (option: Option) => string | undefined;
}

/** A field whose value is one of the records of a searchable list. Its `label` also names it for automation. */
export function RecordSelectField<Option>({
  label,
  searchPlaceholder,
  value: chosen,
  onChange,
  error,
  disabled = false,
  getId,
  getName,
  getLabel = getName,
  data,
  fetchData,
  filterKeys,
  ...row
}: RecordSelectFieldProps<Option>) {
  return (
    <SearchableSelectField<Option>
      {...row}
      label={getText(label)}
      error={error}
      onChange={(option) => {
        if (!chosen || getId(option) !== getId(chosen)) onChange?.(option);
      }}
      touchableProps={{ disabled, smartKey: `${label}_button` }}
      inputProps={{
        value: (chosen && getName(chosen)) ?? '',
        disabled,
        multiline: true,
        smartKey: label,
      }}
      inputHeaderProps={{
        data,
        fetchData,
        filterKeys,
        searchPlaceholderText: getText(searchPlaceholder),
        renderItem: (option) => <OptionRow label={getLabel(option)} />,
      }}
    />
  );
}
