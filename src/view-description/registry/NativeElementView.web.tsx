import { createElement } from 'react';
import { View } from 'react-native';
import type { NativeElementProps } from './NativeElementView';

/** What a phone's host does with a native view, the page around does with an element that it defines. */
export const NativeElementView = ({ style, ...rest }: NativeElementProps) => (
  <View style={style}>{createElement('vintrel-element', rest)}</View>
);
