/*
 * Shows drill-down rows that share one title and differ in description, icon, end text, variant
 * and disabled state. Each table entry is spread over the common row.
 */
import { CheckIcon } from '@/kits/common/pictures/CheckIcon';
import { R, ZNKDrillDown } from '@/kits/znk';
import { Sample } from '../Sample';
import { sampleTexts } from '../sampleTexts';

/**
 * Passed as a component, not as an element, so the colour has to be bound here.
 */
const Start = () => <CheckIcon accentColor={R.color.uiGreenPrimary} />;

export default function DrillDownSamples() {
  const { title, line, word } = sampleTexts();
  const samples = {
    'One line': {},
    'Two lines': { description: line },
    'With an icon and an end text': { description: line, IconStart: Start, endText: word },
    'As a card': { variant: ZNKDrillDown.VARIANT_CARD, description: line },
    Disabled: { description: line, endText: word, disabled: true },
  };
  return Object.entries(samples).map(([label, row]) => (
    <Sample key={label} label={label}>
      <ZNKDrillDown cellText={title} {...row} />
    </Sample>
  ));
}
