/*
 * Shows a switch that can be pressed, two disabled ones and one in other colours. They have no
 * visible label, so each gets an accessibility label.
 */
import { useState } from 'react';
import { ZNKSwitch } from '@/kits/znk';
import { Sample } from '../Sample';
import { sampleTexts } from '../sampleTexts';

export default function SwitchSamples() {
  const accessibilityLabel = sampleTexts().word;
  // Shared by the first and the coloured switch, so they flip together and the same state can be
  // compared in both colourings.
  const [isOn, setIsOn] = useState(true);
  return (
    <>
      <Sample label="changes when pressed">
        <ZNKSwitch accessibilityLabel={accessibilityLabel} value={isOn} onChange={setIsOn} />
      </Sample>
      <Sample label="disabled: on, off">
        <ZNKSwitch accessibilityLabel={accessibilityLabel} value disabled />
        <ZNKSwitch accessibilityLabel={accessibilityLabel} value={false} disabled />
      </Sample>
      <Sample label="colours of its own">
        <ZNKSwitch
          accessibilityLabel={accessibilityLabel}
          value={isOn}
          onChange={setIsOn}
          trackColor={{ false: '#FCE3E4', true: '#20BF55' }}
          thumbColor="#FFDC00"
        />
      </Sample>
    </>
  );
}
