/*
 * Draws one radio button that is tied to state, then an off and on pair for each fixed state. The
 * pairs get no change handler, so their value stays as passed.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { KZRadioButton } from '@/kits/kz';
import { Sample } from '../Sample';
import { sampleTexts } from '../sampleTexts';

export default function RadioButtonSamples() {
  const { word, title, line } = sampleTexts();
  const [isOn, setIsOn] = useState(false);
  const texts = { label: title, description: line, sideLabel: word };
  // Each entry is spread after `value`, so adding a `value` key here would override the on button
  // of the pair.
  const states = {
    plain: {},
    error: { error: true },
    disabled: { disabled: true },
  };
  return (
    <>
      <Sample label="changes when pressed">
        <KZRadioButton {...texts} value={isOn} onChange={setIsOn} />
      </Sample>
      {Object.entries(states).map(([name, state]) => (
        <Sample key={name} label={`${name}: off, on`}>
          <View style={{ gap: 12 }}>
            <KZRadioButton label={word} {...state} />
            <KZRadioButton label={word} value {...state} />
          </View>
        </Sample>
      ))}
    </>
  );
}
