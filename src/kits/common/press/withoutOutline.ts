import { StyleSheet, type TextStyle } from 'react-native';
import { hasNativeDriver } from '../motion/hasNativeDriver';

/** Leaves out the outline that a browser draws around what has the focus. Phones don't know the value. */
export const { withoutOutline } = StyleSheet.create({
  withoutOutline: (hasNativeDriver() ? {} : { outlineStyle: 'none' }) as object as TextStyle,
});
