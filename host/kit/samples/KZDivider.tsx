/*
 * Draws the divider from a table of props, with the key as the label.
 */
import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { KZDivider } from '@/kits/kz';
import { Sample } from '../Sample';

const dividers: Record<string, ComponentProps<typeof KZDivider>> = {
  bold: {},
  subtle: { type: 'SUBTLE' },
  'custom, 40 long, centred': {
    type: 'CUSTOM',
    borderColor: '#fd5d1c',
    length: 'FIXED',
    lineLength: 40,
    alignment: 'CENTER',
  },
  upright: { orientation: 'VERTICAL' },
  'upright, half as high, at the end': {
    orientation: 'VERTICAL',
    length: 'FIXED',
    lineLength: '50%',
    alignment: 'RIGHT',
  },
};

export default function DividerSamples() {
  // An upright line needs a parent with a height: 50% of 40 gives 20. For the others the style is
  // false, which React Native ignores.
  return Object.entries(dividers).map(([label, divider]) => (
    <Sample key={label} label={label}>
      <View style={divider.orientation === 'VERTICAL' && { height: 40 }}>
        <KZDivider {...divider} />
      </View>
    </Sample>
  ));
}
