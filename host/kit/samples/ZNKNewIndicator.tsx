/*
 * Shows the "new" indicator twice: as it comes, and still, in a given colour.
 */
import { ZNKNewIndicator } from '@/kits/znk';
import { Sample } from '../Sample';

export default function NewIndicatorSamples() {
  return (
    <>
      <Sample label="in motion">
        <ZNKNewIndicator />
      </Sample>
      <Sample label="at rest, in a colour of its own">
        <ZNKNewIndicator autoplay={false} color="#0BC175" />
      </Sample>
    </>
  );
}
