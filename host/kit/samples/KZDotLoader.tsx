/*
 * Shows the dot loader twice, once moving and once with autoplay off and a given colour.
 */
import { KZDotLoader } from '@/kits/kz';
import { Sample } from '../Sample';

export default function DotLoaderSamples() {
  return (
    <>
      <Sample label="moving">
        <KZDotLoader />
      </Sample>
      <Sample label="at rest, in a colour of its own">
        <KZDotLoader autoplay={false} color="#fd5d1c" />
      </Sample>
    </>
  );
}
