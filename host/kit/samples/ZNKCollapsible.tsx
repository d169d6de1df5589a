/*
 * Draws a collapsible section with its defaults, open with another icon, with a full header, and
 * disabled. The title and the body are the same in each, so the differences come from the props
 * spread over them.
 */
import { CheckIcon } from '@/kits/common/pictures/CheckIcon';
import { R, ZNKCollapsible, ZNKText } from '@/kits/znk';
import { Sample } from '../Sample';
import { sampleTexts } from '../sampleTexts';

const Start = () => <CheckIcon accentColor={R.color.uiGreenPrimary} />;
const End = () => <ZNKText ink="secondary">3</ZNKText>;

export default function CollapsibleSamples() {
  const { title, line, paragraph } = sampleTexts();
  // The empty object passes nothing extra, which leaves the section to its own defaults. The
  // second sample has to set isCollapsed to false to begin open.
  const samples = {
    'Closed at first': {},
    'Open at first, with a cross': { isCollapsed: false, collapsibleIconType: 'cross' },
    'With everything in its header': {
      headerSubtitle: line,
      IconStart: Start,
      EndComponent: End,
      chevronTintColor: R.color.uiRedPrimary,
    },
    Disabled: { headerSubtitle: line, disabled: true },
  };
  return Object.entries(samples).map(([label, section]) => (
    <Sample key={label} label={label}>
      <ZNKCollapsible headerText={title} {...section}>
        <ZNKText>{paragraph}</ZNKText>
      </ZNKCollapsible>
    </Sample>
  ));
}
