/*
 * Draws a toggle tied to state, then a disabled pair without a change handler. No toggle has a
 * visible label of its own, so each gets an accessibility label for screen readers.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { KZToggle } from '@/kits/kz';
import { Sample } from '../Sample';
import { sampleTexts } from '../sampleTexts';

export default function ToggleSamples() {
  const accessibilityLabel = sampleTexts().word;
  const [isOn, setIsOn] = useState(true);
  return (
    <>
      <Sample label="changes when pressed">
        <KZToggle accessibilityLabel={accessibilityLabel} value={isOn} onChange={setIsOn} />
      </Sample>
      <Sample label="disabled: off, on">
        <View style={{ gap: 12 }}>
          <KZToggle accessibilityLabel={accessibilityLabel} disabled />
          <KZToggle accessibilityLabel={accessibilityLabel} disabled value />
        </View>
      </Sample>
    </>
  );
}
