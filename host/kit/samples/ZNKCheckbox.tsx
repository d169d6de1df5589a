/*
 * Shows the checkbox in three sizes that can be pressed, then in fixed states, and last with a
 * colour of its own.
 */
import { useState } from 'react';
import { ZNKCheckbox } from '@/kits/znk';
import { Sample } from '../Sample';
import { sampleTexts } from '../sampleTexts';

export default function CheckboxSamples() {
  const { word, title, line } = sampleTexts();
  // Shared by the three sizes, so a press on one changes all of them.
  const [isOn, setIsOn] = useState(false);
  // Each set of props is spread over an unchecked and a checked box. Those boxes have a fixed
  // value and no onChange, so they keep their look when pressed.
  const states = {
    plain: {},
    indeterminate: { indeterminate: true },
    error: { error: true },
    disabled: { disabled: true },
  };
  return (
    <>
      {(['large', 'medium', 'small'] as const).map((size) => (
        <Sample key={size} label={`${size}, changes when pressed`}>
          <ZNKCheckbox
            size={size}
            label={title}
            description={line}
            value={isOn}
            onChange={setIsOn}
          />
        </Sample>
      ))}
      {Object.entries(states).map(([name, state]) => (
        <Sample key={name} label={`${name}: off, on`}>
          <ZNKCheckbox label={word} value={false} {...state} />
          <ZNKCheckbox label={word} value {...state} />
        </Sample>
      ))}
      <Sample label="a colour of its own, without a label">
        <ZNKCheckbox value color="#20BF55" accessibilityLabel={word} />
      </Sample>
    </>
  );
}
