/*
 * Shows a combo box as a plain field, empty with a helper, with an error, small, and disabled. No
 * list is attached: a press just flips the flag passed as isVisible.
 */
import { useState } from 'react';
import { ZNKComboBox } from '@/kits/znk';
import { Sample } from '../Sample';
import { sampleTexts } from '../sampleTexts';

export default function ComboBoxSamples() {
  const { word, title, line } = sampleTexts();
  const [isVisible, setIsVisible] = useState(false);
  // Spread first in each sample, so the props written after it win: value="" replaces the title in
  // the empty one.
  const field = {
    label: word,
    value: title,
    isVisible,
    // The samples share one flag, so a press on one field changes isVisible for all of them.
    onPress: () => setIsVisible(!isVisible),
  };
  return (
    <>
      <Sample label="turns its chevron when pressed">
        <ZNKComboBox {...field} />
      </Sample>
      <Sample label="nothing chosen, a helper">
        <ZNKComboBox {...field} value="" helper={line} />
      </Sample>
      <Sample label="an error, in a box">
        <ZNKComboBox {...field} variant="STANDARD" helper={word} error={line} />
      </Sample>
      <Sample label="small">
        <ZNKComboBox {...field} size="small" variant="STANDARD" helper={line} />
      </Sample>
      <Sample label="disabled">
        <ZNKComboBox {...field} disabled helper={line} />
      </Sample>
    </>
  );
}
