/*
 * Shows the loading indicator as it comes, with five dots in another colour, and with `autoplay`
 * turned off so that it rests.
 */
import { R, ZNKLoadingIndicator } from '@/kits/znk';
import { Sample } from '../Sample';

export default function LoadingIndicatorSamples() {
  return (
    <>
      <Sample label="Three dots">
        <ZNKLoadingIndicator />
      </Sample>
      <Sample label="Five dots in a colour">
        <ZNKLoadingIndicator count={5} color={R.color.accentPrimary} />
      </Sample>
      <Sample label="At rest">
        <ZNKLoadingIndicator autoplay={false} />
      </Sample>
    </>
  );
}
