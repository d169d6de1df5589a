/*
 * Draws the line progress with a percentage that a button moves, with a fixed one, and with none.
 */
import { useState } from 'react';
import { KZButton, KZLineProgress } from '@/kits/kz';
import { Sample } from '../Sample';
import { sampleTexts } from '../sampleTexts';

export default function LineProgressSamples() {
  const { word } = sampleTexts();
  // Goes round by the remainder: 20, 60, 100, then 140 % 120 is 20 again.
  const [percentage, setPercentage] = useState(20);
  return (
    <>
      <Sample label="follows its percentage">
        <KZLineProgress currentPercentage={percentage} />
        <KZButton label={word} onPress={() => setPercentage((percentage + 40) % 120)} />
      </Sample>
      <Sample label="without its text, in a colour of the brand">
        <KZLineProgress currentPercentage={42.6} showPercentage={false} customColor="accent" />
      </Sample>
      <Sample label="without a percentage">
        <KZLineProgress />
      </Sample>
    </>
  );
}
