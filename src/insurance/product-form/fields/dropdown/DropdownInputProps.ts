import type {
  FieldTypeProps,
  ReusableComponentOption,
} from '@/insurance/product-form/ReusableComponent';

/** What a form gives the input of a dropdown: the question, and the option that was chosen, whole. */
export interface DropdownInputProps extends Omit<FieldTypeProps<'DROPDOWN'>, 'id'> {
  value?: ReusableComponentOption | null;
  onChange?: (option: ReusableComponentOption) => void;
  error?: string;
}

/**
 * How a choice reads now. One that came with earlier answers may be on offer no more, and is sent all the same:
 * it reads as it did then.
 */
export const getChosenLabel = ({ value: chosen, field }: DropdownInputProps): string =>
  (field.options?.find(({ value }) => value === chosen?.value) ?? chosen)?.label ?? '';

/** What all three inputs of a dropdown show alike. */
export const getInputProps = ({ isEnabled, microcopy, field }: DropdownInputProps) => ({
  disabled: !isEnabled,
  helper: microcopy,
  multiline: field.isMultiline,
  iconLeft: field.iconImageUrl ? { uri: field.iconImageUrl } : undefined,
});
