/*
 * Compares the whole flattened style of a divider for several sets of props, from the defaults to
 * a custom line.
 */
import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { KZDivider, type KZDividerProps } from './KZDivider';

/**
 * What the default line shares with the others. A custom line without `borderColor` keeps this
 * grey; one with it changes only the colour.
 */
const bold = { backgroundColor: '#c1c4c6', alignSelf: 'flex-start' };

test.each<[KZDividerProps, object]>([
  [{}, { ...bold, width: '100%', height: 1 }],
  [{ type: 'SUBTLE' }, { ...bold, backgroundColor: '#f0f1f2', width: '100%', height: 1 }],
  [
    { type: 'CUSTOM', orientation: 'VERTICAL' },
    { ...bold, width: 1, height: '100%' },
  ],
  [
    { type: 'CUSTOM', borderColor: 'red', length: 'FIXED', lineLength: 20, alignment: 'CENTER' },
    { backgroundColor: 'red', width: 20, height: 1, alignSelf: 'center' },
  ],
])('a divider with %j looks like %j', (props, style) => {
  render(<KZDivider testID="line" {...props} />);
  expect(StyleSheet.flatten(screen.getByTestId('line').props.style)).toEqual(style);
});
