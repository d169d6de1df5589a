/*
 * Draws the select field with a list of provinces, with a long preselected text and with no
 * options at all. The three fields share component, label and rule, and each sits in its own form
 * sample.
 */
import { Field } from '@/form-kit/Field';
import { OptionSelectField } from '@/form-kit/inputs/OptionSelectField';
import { validators } from '@/form-kit/validators';
import { getText } from '@/localisation/i18nFacade';
import { FormSample } from '../FormSample';
import { sampleTexts } from '../sampleTexts';

/**
 * The values are strings counted from 11 in list order: Aceh is "11", Bali "12" and the last entry
 * "29". Inserting a name shifts the values after it.
 */
const provinces = [
  'Aceh',
  'Bali',
  'Banten',
  'Daerah Istimewa Yogyakarta',
  'DKI Jakarta',
  'Gorontalo',
  'Jambi',
  'Jawa Barat',
  'Jawa Tengah',
  'Jawa Timur',
  'Kalimantan Barat',
  'Kalimantan Timur',
  'Lampung',
  'Maluku',
  'Nusa Tenggara Barat',
  'Papua',
  'Riau',
  'Sulawesi Selatan',
  'Sumatera Utara',
].map((label, index) => ({ value: `${index + 11}`, label }));

export default function OptionSelectFieldSamples() {
  // Naming the type argument here fixes the option type before the component is handed to the
  // generic field. The default value in the second sample, "0", matches none of the provinces.
  const field = {
    component: OptionSelectField<{ value: string; label: string }>,
    label: getText('ins_health_venaro_tekal_booking_province_title'),
    rules: validators.required,
  };
  return (
    <>
      <FormSample label="provinces">
        <Field name="province" {...field} options={provinces} />
      </FormSample>
      <FormSample label="a long text is chosen">
        <Field
          name="province"
          {...field}
          options={provinces}
          defaultValue={{ value: '0', label: sampleTexts().line }}
        />
      </FormSample>
      <FormSample label="nothing to choose from">
        <Field name="province" {...field} />
      </FormSample>
    </>
  );
}
