/*
 * Shows a form field for the number of travellers, with a title, a hint and bounds for adults and
 * for children.
 */
import { Field } from '@/form-kit/Field';
import { TravelerCountField } from '@/form-kit/inputs/TravelerCountField';
import { getText } from '@/localisation/i18nFacade';
import { FormSample } from '../FormSample';

export default function TravelerCountFieldSamples() {
  // The default [1, 0] has one number per option, each at its minimum: one adult and no child. The
  // titles are looked up during the render, not when the module loads.
  const options = [
    {
      title: getText('ins_adult'),
      subtitle: getText('ins_flight_cti_traveler_adult_info'),
      minValue: 1,
      maxValue: 6,
    },
    {
      title: getText('ins_child'),
      subtitle: getText('ins_flight_cti_traveler_child_info'),
      minValue: 0,
      maxValue: 6,
    },
  ];
  return (
    <FormSample label="adults and children">
      <Field
        name="travelers"
        component={TravelerCountField}
        label={getText('ins_flight_cti_traveler')}
        defaultValue={[1, 0]}
        trayProps={{ options, smartKey: 'ins_flight_cti_traveler_stepper' }}
      />
    </FormSample>
  );
}
