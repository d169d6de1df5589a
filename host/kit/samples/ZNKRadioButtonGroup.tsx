/*
 * Shows a group of three options, the last one disabled, with the choice kept in state.
 */
import { useState } from 'react';
import { ZNKRadioButtonGroup } from '@/kits/znk';
import { Sample } from '../Sample';
import { sampleTexts } from '../sampleTexts';

export default function RadioButtonGroupSamples() {
  const { word, title, line } = sampleTexts();
  // Must equal the `value` of an option for that option to start out selected; here it is the
  // first.
  const [value, setValue] = useState('first');
  return (
    <Sample label="one of several">
      <ZNKRadioButtonGroup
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
