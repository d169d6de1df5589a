/*
 * Shows a date picker for a date, a time, an empty field with a lower bound and a disabled field.
 * Each sample keeps its own picked date, so choosing in one leaves the others as they are.
 */
import { useState } from 'react';
import { ZNKDatePicker } from '@/kits/znk';
import type { ZNKDatePickerProps } from '@/kits/znk/overlays/ZNKDatePicker';
import { getLanguage } from '@/localisation/i18nFacade';
import { Sample } from '../Sample';
import { sampleTexts } from '../sampleTexts';

/**
 * Months count from 0 here: `new Date(2024, 2, 5)` is 5 March.
 */
const pickers: Record<string, ZNKDatePickerProps> = {
  date: { date: new Date(2024, 2, 5) },
  time: { date: new Date(2024, 2, 5, 17, 30), mode: 'time' },
  'empty, from 2030 on': { minDate: new Date(2030, 0, 1), helper: sampleTexts().line },
  disabled: { date: new Date(2024, 2, 5), disabled: true },
};

/**
 * `date` is split off because it only seeds the state; afterwards `onSelect` feeds the picked
 * value back in.
 */
function DatePickerSample({ date, ...picker }: ZNKDatePickerProps) {
  const [picked, setPicked] = useState(date);
  return (
    <ZNKDatePicker
      label={sampleTexts().word}
      locale={getLanguage()}
      {...picker}
      date={picked}
      onSelect={setPicked}
    />
  );
}

export default function DatePickerSamples() {
  return Object.entries(pickers).map(([label, picker]) => (
    <Sample key={label} label={label}>
      <DatePickerSample {...picker} />
    </Sample>
  ));
}
