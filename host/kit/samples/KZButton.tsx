/*
 * Lays out the button by role, by size, with an overlong text and with a timer. The role and size
 * samples spread one shared set of props and add what differs, while the timed button keeps its
 * own state in a separate component.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { CloseIcon } from '@/kits/common/pictures/CloseIcon';
import { KZButton, KZText } from '@/kits/kz';
import { Sample } from '../Sample';
import { sampleTexts } from '../sampleTexts';

const row = { flexDirection: 'row', flexWrap: 'wrap', gap: 12 } as const;
const doNothing = () => {};

/**
 * Counts its presses, so that one made by the timer shows up beside the button without a touch.
 * The count lives here, so a press redraws this sample and not the whole page.
 */
function SelfPressingButton() {
  const [presses, setPresses] = useState(0);
  return (
    <View style={row}>
      <KZButton
        label={sampleTexts().word}
        timerDuration={5}
        onPress={() => setPresses((count) => count + 1)}
      />
      <KZText>{presses}</KZText>
    </View>
  );
}

export default function ButtonSamples() {
  const { word, title } = sampleTexts();
  // Spread first below, so that the props written after it win.
  const button = { label: word, onPress: doNothing };
  return (
    <>
      {['PRIMARY', 'SECONDARY', 'PAY'].map((role) => (
        <Sample key={role} label={`${role}: active, disabled, loading`}>
          <View style={row}>
            <KZButton {...button} role={role} />
            <KZButton {...button} role={role} disabled />
            <KZButton {...button} role={role} loading />
          </View>
        </Sample>
      ))}
      {['INSET', 'NORMAL', 'LARGE'].map((size) => (
        <Sample key={size} label={`${size}: with an icon, alone, as wide as the screen`}>
          <View style={row}>
            <KZButton {...button} size={size} TrailingIcon={CloseIcon} />
            <KZButton {...button} size={size} />
            <View style={{ width: '100%' }}>
              <KZButton {...button} size={size} TrailingIcon={CloseIcon} stretchable />
            </View>
          </View>
        </Sample>
      ))}
      <Sample label="a text too long for its line">
        <KZButton label={`${title}, ${title}, ${title}`} onPress={doNothing} />
      </Sample>
      <Sample label="presses itself after 5 seconds">
        <SelfPressingButton />
      </Sample>
    </>
  );
}
