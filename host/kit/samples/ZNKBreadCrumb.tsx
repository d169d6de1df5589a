/*
 * Draws a trail of steps in each position variant, changing only the events and the active index
 * from one trail to the next.
 */
import { ZNKBreadCrumb } from '@/kits/znk';
import { Sample } from '../Sample';
import { sampleTexts } from '../sampleTexts';

export default function BreadCrumbSamples() {
  const { word, title, line } = sampleTexts();
  // The indices run from 0 to 3, so 1 is the second step, and events.length, 4, lies past the last
  // one to show a trail that is done.
  const events = [word, title, line, word];
  return Object.values(ZNKBreadCrumb.VARIANT).map((variant) => (
    <Sample key={variant} label={`${variant}: under way, done, not begun, a single step`}>
      <ZNKBreadCrumb positionVariant={variant} events={events} activeEventIndex={1} />
      <ZNKBreadCrumb positionVariant={variant} events={events} activeEventIndex={events.length} />
      <ZNKBreadCrumb positionVariant={variant} events={events} />
      <ZNKBreadCrumb positionVariant={variant} events={[word]} activeEventIndex={0} />
    </Sample>
  ));
}
