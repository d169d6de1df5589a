import { useState } from 'react';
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
        <KZToggle accessibilityLabel={accessibilityLabel} disabled />
        <KZToggle accessibilityLabel={accessibilityLabel} disabled value />
      </Sample>
    </>
  );
}
