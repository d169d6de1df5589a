import { Field } from '@/form-kit/Field';
import { OptionRow } from '@/form-kit/inputs/OptionRow';
import { SearchableSelectField } from '@/form-kit/inputs/SearchableSelectField';
import { validators } from '@/form-kit/validators';
import { getFieldLabel } from '@/insurance/product-form/fields/getFieldLabel';
import type {
  FieldTypeProps,
  ReusableComponentOption,
} from '@/insurance/product-form/ReusableComponent';
import { useInsuranceRequest } from '@/insurance/shared/insuranceRequest';
import { useQuery } from '@/insurance/shared/useQuery';
import type { DropdownInputProps } from './DropdownInputProps';
import { fetchCountriesAction } from './fetchCountriesAction';

const TEN_MINUTES = 600_000;

interface DropdownCountriesComponentProps extends Omit<DropdownInputProps, 'field'> {
  field: FieldTypeProps<'DROPDOWN_COUNTRIES'>['field'];
}

/** Countries that the backend is asked for each time the list opens. The field shows the code of the chosen one. */
function DropdownCountriesComponent({
  value: chosen,
  onChange,
  error,
  isEnabled,
  microcopy,
  field: { countryListId: id, isMultiline },
  ...question
}: DropdownCountriesComponentProps) {
  const fetchCountries = useInsuranceRequest(fetchCountriesAction);
  const { data, retry } = useQuery(['fetchCountries', { id }], fetchCountries, {
    cacheTime: TEN_MINUTES,
  });
  return (
    <SearchableSelectField<ReusableComponentOption>
      label={getFieldLabel(question)}
      onChange={(country) => {
        if (country.value !== chosen?.value) onChange?.(country);
      }}
      error={error}
      touchableProps={{ disabled: !isEnabled }}
      inputProps={{
        value: String(chosen?.value ?? ''),
        disabled: !isEnabled,
        helper: microcopy,
        multiline: isMultiline,
      }}
      inputHeaderProps={{
        data: data?.countries,
        filterKeys: ['label'],
        fetchData: () => retry({ throwOnError: true, cancelRefetch: false }),
        renderItem: ({ label, value }) => (
          <OptionRow label={label} isChosen={value === chosen?.value} />
        ),
      }}
    />
  );
}

export const CountriesDropdownField = ({
  id,
  ...question
}: FieldTypeProps<'DROPDOWN_COUNTRIES'>) => (
  <Field
    {...question}
    name={id}
    component={DropdownCountriesComponent}
    defaultValue={question.field.defaultValue}
    rules={question.isMandatory ? validators.required : undefined}
  />
);
