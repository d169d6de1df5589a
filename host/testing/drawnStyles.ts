import { screen } from '@testing-library/react-native';
import { type ImageStyle, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';

type AnyStyle = ViewStyle & Omit<TextStyle, keyof ViewStyle> & Omit<ImageStyle, keyof ViewStyle>;

/** The styles of all that is drawn, or of all within one part, from the outside in. */
export const drawnStyles = (within = screen.root): AnyStyle[] =>
  within
    .findAll(({ type }) => typeof type === 'string')
    .map(({ props }) => StyleSheet.flatten(props.style) ?? {});
