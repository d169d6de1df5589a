/*
 * Shows a group of checkboxes with a description on one option and another option disabled.
 */
import { useState } from 'react';
import { ZNKCheckboxGroup } from '@/kits/znk';
import { Sample } from '../Sample';
import { sampleTexts } from '../sampleTexts';

export default function CheckboxGroupSamples() {
  const { word, title, line } = sampleTexts();
  // Holds the values of the checked options, not their labels, so the first option starts out
  // checked. Each entry should match a `value` in the options.
  const [value, setValue] = useState(['first']);
  return (
    <Sample label="any of several">
      <ZNKCheckboxGroup
        options={[
          { value: 'first', label: title, description: line },
          { value: 'second', label: word },
          { value: 'third', label: line, disabled: true },
        ]}
        value={value}
        onChange={setValue}
      />
    </Sample>
  );
}
