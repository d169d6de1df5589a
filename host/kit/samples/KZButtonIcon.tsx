/*
 * Draws the icon button in two roles, with three sizes, disabled, loading and with a timer of 10.
 */
import { View } from 'react-native';
import { CloseIcon } from '@/kits/common/pictures/CloseIcon';
import { KZButtonIcon } from '@/kits/kz';
import { Sample } from '../Sample';
import { sampleTexts } from '../sampleTexts';

const row = { flexDirection: 'row', gap: 12, padding: 4 } as const;
/**
 * Backs the INVERT role, whose buttons are drawn on a dark ground; the rest of the row stays the
 * same.
 */
const dark = { ...row, backgroundColor: '#05285d' };

export default function ButtonIconSamples() {
  // The button has no text, so it is named by its accessibilityLabel.
  const button = { Icon: CloseIcon, accessibilityLabel: sampleTexts().word, onPress: () => {} };
  return ['SECONDARY', 'INVERT'].map((role) => (
    <Sample key={role} label={`${role}: three sizes, disabled, loading, with a countdown`}>
      <View style={role === 'INVERT' ? dark : row}>
        {['INSET', 'NORMAL', 'LARGE'].map((size) => (
          <KZButtonIcon key={size} {...button} role={role} size={size} />
        ))}
        <KZButtonIcon {...button} role={role} disabled />
        <KZButtonIcon {...button} role={role} loading />
        <KZButtonIcon {...button} role={role} timerDuration={10} />
      </View>
    </Sample>
  ));
}
