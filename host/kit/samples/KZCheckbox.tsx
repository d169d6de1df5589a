/*
 * Draws one checkbox that answers to presses and four states, each off and on.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { KZCheckbox } from '@/kits/kz';
import { Sample } from '../Sample';
import { sampleTexts } from '../sampleTexts';

export default function CheckboxSamples() {
  const { word, title, line } = sampleTexts();
  // Belongs to the first sample alone; the others have a fixed value and no onChange.
  const [isOn, setIsOn] = useState(false);
  const texts = { label: title, description: line, sideLabel: word };
  // Spread last, so a state could also override the label or the value.
  const states = {
    plain: {},
    indeterminate: { indeterminate: true },
    error: { error: true },
    disabled: { disabled: true },
  };
  return (
    <>
      <Sample label="changes when pressed">
        <KZCheckbox {...texts} value={isOn} onChange={setIsOn} />
      </Sample>
      {Object.entries(states).map(([name, state]) => (
        <Sample key={name} label={`${name}: off, on`}>
          <View style={{ gap: 12 }}>
            <KZCheckbox label={word} {...state} />
            <KZCheckbox label={word} value {...state} />
          </View>
        </Sample>
      ))}
    </>
  );
}
