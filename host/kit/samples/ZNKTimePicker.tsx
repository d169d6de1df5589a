/*
 * Shows a time picker with a time, one with no props at all, and a disabled one. The first and
 * last share their state, so a time picked above also appears in the disabled field.
 */
import { useState } from 'react';
import { ZNKTimePicker } from '@/kits/znk';
import { getLanguage } from '@/localisation/i18nFacade';
import { Sample } from '../Sample';
import { sampleTexts } from '../sampleTexts';

export default function TimePickerSamples() {
  // Starts at 09:05; the function form builds the date on the first render only.
  const [time, setTime] = useState(() => new Date(2024, 2, 5, 9, 5));
  const texts = { label: sampleTexts().word, title: sampleTexts().title, locale: getLanguage() };
  return (
    <>
      <Sample label="with a time">
        <ZNKTimePicker
          {...texts}
          time={time}
          onSelect={setTime}
          hourLabel="Hour"
          minuteLabel="Minute"
        />
      </Sample>
      <Sample label="from now on, without texts of its own">
        <ZNKTimePicker />
      </Sample>
      <Sample label="disabled">
        <ZNKTimePicker {...texts} time={time} disabled />
      </Sample>
    </>
  );
}
