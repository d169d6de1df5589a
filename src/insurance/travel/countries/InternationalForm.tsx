import { useState } from 'react';
import { Field } from '@/form-kit/Field';
import { Form } from '@/form-kit/Form';
import { OptionSelectField } from '@/form-kit/inputs/OptionSelectField';
import { validators } from '@/form-kit/validators';
import { getText } from '@/localisation/i18nFacade';
import type { CountryOption, CoverageAreaForm } from '../travelForms';
import { DestinationCountryField } from './DestinationCountryField';

interface InternationalFormProps {
  international: CoverageAreaForm;
  /** As the link that opened the page writes it. */
  linkedCountry?: string;
}

/** From which country to which others: the form "international" of the form around it. */
export function InternationalForm({ international, linkedCountry }: InternationalFormProps) {
  const { sourceCountryOptions = [], destinationCountryOptions = [] } = international;
  const [linked] = useState(() => findCountry(destinationCountryOptions, linkedCountry));
  const isOnlyOrigin = sourceCountryOptions.length === 1;
  return (
    <Form name="international">
      <Field
        name="originCountry"
        component={OptionSelectField<CountryOption>}
        defaultValue={isOnlyOrigin ? sourceCountryOptions[0] : undefined}
        rules={validators.required}
        label={getText('ins_flight_cti_origin_country')}
        searchPlaceholderText={getText('ins_flight_cti_search_country_placeholder')}
        smartKey="ins_flight_cti_origin_country_button"
        options={sourceCountryOptions}
        disabled={isOnlyOrigin}
      />
      <Field
        name="destinationCountry"
        component={DestinationCountryField}
        defaultValue={linked}
        rules={validators.requiredArray}
        countries={destinationCountryOptions}
        maxCountries={international.maxDestinationCountries}
        addButtonText={international.addDestinationCountryTitle}
        modalTitle={international.destinationCountryOptionsTitle}
        headerTitle={international.destinationCountryOptionsHeaderTitle}
      />
    </Form>
  );
}

/** None when there is no such country, or when the link can't be read. */
function findCountry(countries: CountryOption[], linkedCountry = ''): CountryOption[] {
  try {
    const wanted = decodeURIComponent(linkedCountry);
    return countries.filter(({ value }) => value === wanted).slice(0, 1);
  } catch {
    return [];
  }
}
