/*
 * Draws the indicator twice, once with no colour passed and once with an explicit one.
 */
import { KZNewIndicator } from '@/kits/kz';
import { Sample } from '../Sample';

export default function NewIndicatorSamples() {
  return (
    <>
      <Sample label="in its own colour">
        <KZNewIndicator />
      </Sample>
      <Sample label="in another">
        <KZNewIndicator color="#fd5d1c" />
      </Sample>
    </>
  );
}
