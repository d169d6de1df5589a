/*
 * Draws the circular progress in three ways: fed by a button, at fixed percentages, and in a given
 * colour. The first leaves out determinate and starts from 0, so it also shows the state before
 * any progress.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { KZButton, KZCircularProgress } from '@/kits/kz';
import { Sample } from '../Sample';
import { sampleTexts } from '../sampleTexts';

const row = { flexDirection: 'row', gap: 24 } as const;

export default function CircularProgressSamples() {
  const { word } = sampleTexts();
  // Grows by 20 a press: the fifth brings it to 100, the sixth past it to 120.
  const [progress, setProgress] = useState(0);
  return (
    <>
      <Sample label="spins until there is progress">
        <View style={row}>
          <KZCircularProgress currentProgress={progress} showProgressNumber />
          <KZButton label={word} onPress={() => setProgress(progress + 20)} />
        </View>
      </Sample>
      <Sample label="0, 25, 33.6, 100 and 150 percent">
        <View style={row}>
          {[0, 25, 33.6, 100, 150].map((percentage) => (
            <KZCircularProgress
              key={percentage}
              determinate
              currentProgress={percentage}
              showProgressNumber
            />
          ))}
        </View>
      </Sample>
      <Sample label="in a colour of its own">
        <KZCircularProgress determinate currentProgress={60} color="#fd5d1c" />
      </Sample>
    </>
  );
}
