/*
 * Shows a dropdown field in several states, without any list behind it. All samples spread the
 * same `field` and then override parts of it, so one open flag drives them all.
 */
import { useState } from 'react';
import { ZNKDropdown } from '@/kits/znk';
import { Sample } from '../Sample';
import { sampleTexts } from '../sampleTexts';

export default function DropdownSamples() {
  const { word, title, line } = sampleTexts();
  const [isVisible, setIsVisible] = useState(false);
  const field = {
    label: word,
    value: title,
    isVisible,
    // A press flips the shared flag, so every field on the page gets the new `isVisible`, not just
    // the pressed one.
    onPress: () => setIsVisible(!isVisible),
  };
  return (
    <>
      <Sample label="turns its chevron when pressed">
        <ZNKDropdown {...field} />
      </Sample>
      <Sample label="nothing chosen, a helper">
        <ZNKDropdown {...field} value="" helper={line} />
      </Sample>
      <Sample label="an error, in a box">
        <ZNKDropdown {...field} variant="STANDARD" helper={word} error={line} />
      </Sample>
      <Sample label="small">
        <ZNKDropdown {...field} size="small" variant="STANDARD" helper={line} />
      </Sample>
      <Sample label="disabled">
        <ZNKDropdown {...field} disabled helper={line} />
      </Sample>
    </>
  );
}
