/*
 * Shows a progress bar whose value moves on each press, then fixed bars with a hint, an error, no
 * percentage and a value above 100.
 */
import { useState } from 'react';
import { ZNKButton, ZNKProgressBar } from '@/kits/znk';
import { Sample } from '../Sample';
import { sampleTexts } from '../sampleTexts';

export default function ProgressBarSamples() {
  const { word, line } = sampleTexts();
  const [percentage, setPercentage] = useState(20);
  const states = {
    'with a hint': { currentPercentage: 33.3, helperText: line },
    'with an error': { currentPercentage: 70, helperText: line, errorText: line },
    'without its percentage': { currentPercentage: 50, showPercentage: false },
    'beyond its end': { currentPercentage: 150 },
  };
  // Each press adds 40 and wraps at 100: 20, 60, 0, 40, 80, then 20 again. The drops from 60 to 0
  // and from 80 to 20 show the shrinking.
  return (
    <>
      <Sample label="grows slowly, shrinks at once">
        <ZNKProgressBar currentPercentage={percentage} />
        <ZNKButton
          text={word}
          size="small"
          onPress={() => setPercentage((percentage + 40) % 100)}
        />
      </Sample>
      {Object.entries(states).map(([name, state]) => (
        <Sample key={name} label={name}>
          <ZNKProgressBar {...state} />
        </Sample>
      ))}
    </>
  );
}
