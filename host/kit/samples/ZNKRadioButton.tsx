/*
 * Shows radio buttons in three sizes that react to a press, then fixed pairs, off and on, for each
 * state, and one without a label.
 */
import { useState } from 'react';
import { ZNKRadioButton } from '@/kits/znk';
import { Sample } from '../Sample';
import { sampleTexts } from '../sampleTexts';

export default function RadioButtonSamples() {
  const { word, title, line } = sampleTexts();
  // Shared by the three sizes, so pressing one changes all of them.
  const [isOn, setIsOn] = useState(false);
  // These pairs get fixed values and no `onChange`, so both looks stay side by side.
  const states = { plain: {}, error: { error: true }, disabled: { disabled: true } };
  return (
    <>
      {(['large', 'medium', 'small'] as const).map((size) => (
        <Sample key={size} label={`${size}, changes when pressed`}>
          <ZNKRadioButton
            size={size}
            label={title}
            description={line}
            value={isOn}
            onChange={setIsOn}
          />
        </Sample>
      ))}
      {Object.entries(states).map(([name, state]) => (
        <Sample key={name} label={`${name}: not selected, selected`}>
          <ZNKRadioButton label={word} value={false} {...state} />
          <ZNKRadioButton label={word} value {...state} />
        </Sample>
      ))}
      <Sample label="a colour of its own, without a label">
        <ZNKRadioButton value color="#20BF55" accessibilityLabel={word} />
      </Sample>
    </>
  );
}
