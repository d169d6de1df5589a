/*
 * Shows a stepper in two variants and one with limits.
 */
import { View } from 'react-native';
import { ZNKStepper } from '@/kits/znk';
import { Sample } from '../Sample';

/**
 * The last entry starts at its `minValue`, so it shows the stepper with no room left to go down.
 */
const samples = {
  STANDARD: { value: 2 },
  MINIMAL: { variant: 'MINIMAL', value: 2 },
  'at its least, from 1 to 3': { value: 1, minValue: 1, maxValue: 3 },
};

export default function StepperSamples() {
  return Object.entries(samples).map(([label, props]) => (
    <Sample key={label} label={label}>
      <View style={{ flexDirection: 'row' }}>
        <ZNKStepper {...props} />
      </View>
    </Sample>
  ));
}
