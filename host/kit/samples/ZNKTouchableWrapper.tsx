/*
 * Shows a touchable wrapper with feedback, without feedback and disabled.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { Sample } from '../Sample';

const states = {
  'Shows a press': {},
  'Shows no press': { isFeedbackEnabled: false },
  Disabled: { disabled: true },
};

export default function TouchableWrapperSamples() {
  // One count for all three, so a press on either enabled wrapper changes the text in each, while
  // the disabled one adds nothing.
  const [presses, setPresses] = useState(0);
  return Object.entries(states).map(([label, state]) => (
    <Sample key={label} label={label}>
      <ZNKTouchableWrapper {...state} onPress={() => setPresses(presses + 1)}>
        <View style={{ padding: 12 }}>
          <ZNKText>{`Pressed ${presses} times`}</ZNKText>
        </View>
      </ZNKTouchableWrapper>
    </Sample>
  ));
}
