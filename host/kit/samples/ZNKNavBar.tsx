/*
 * Shows a navigation bar with different start, middle and end parts. Each entry names only the
 * props it changes, and the bar's defaults fill in the rest.
 */
import { MoreVerticalIcon } from '@/kits/common/pictures/MoreVerticalIcon';
import { ZNKNavBar } from '@/kits/znk';
import { Sample } from '../Sample';
import { sampleTexts } from '../sampleTexts';

/**
 * The variant names are read from the component itself, so the samples follow its values.
 */
const { CANCEL_BUTTON } = ZNKNavBar.START_COMPONENT_VARIANTS;
const { BUTTON_VIEW } = ZNKNavBar.MIDDLE_VIEW_VARIANTS;

/**
 * A component rather than an element, since `EndComponent` takes a component.
 */
const End = () => <MoreVerticalIcon fillColor="#FFFFFF" />;

export default function NavBarSamples() {
  const { word, title, line, paragraph } = sampleTexts();
  const samples = {
    'Back and a title': { title },
    'Cancel, two lines and an end part': {
      startComponentVariant: CANCEL_BUTTON,
      title,
      subtitle: line,
      EndComponent: End,
    },
    'A title too long for one line': { title: paragraph, EndComponent: End },
    'A button in the middle': { middleViewVariant: BUTTON_VIEW, title: word, EndComponent: End },
  };
  return Object.entries(samples).map(([label, bar]) => (
    <Sample key={label} label={label}>
      <ZNKNavBar {...bar} />
    </Sample>
  ));
}
