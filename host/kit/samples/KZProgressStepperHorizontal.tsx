/*
 * Draws the horizontal stepper under a button that moves it on, and an inverted one fixed at its
 * second step. The button and the stepper share the active index.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { KZButton, KZProgressStepperHorizontal } from '@/kits/kz';
import { Sample } from '../Sample';
import { sampleTexts } from '../sampleTexts';

export default function ProgressStepperSamples() {
  const { word, title, line } = sampleTexts();
  // Runs from 0 to 5 for the five steps: 5 lies past the last one, and the next press gives (5 +
  // 1) % 6 = 0.
  const [active, setActive] = useState(0);
  const steps = [word, title, line, word, title];
  return (
    <>
      <Sample label="moves to the current step">
        <View style={{ gap: 12 }}>
          <KZProgressStepperHorizontal steps={steps} activeStepIndex={active} />
          <KZButton label={word} onPress={() => setActive((active + 1) % (steps.length + 1))} />
        </View>
      </Sample>
      <Sample label="on a dark background">
        <View style={{ padding: 12, backgroundColor: '#05285d' }}>
          <KZProgressStepperHorizontal steps={[word, '2', '3']} activeStepIndex={1} inverted />
        </View>
      </Sample>
    </>
  );
}
