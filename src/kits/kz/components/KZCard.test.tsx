/*
 * Renders a card for each set of props and compares its flattened style with the complete expected
 * object, so an unexpected property fails as well as a wrong one.
 */
import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { KZCard, type KZCardProps } from './KZCard';

/**
 * The look without `elevation` and `layout`. A colour in `style` leaves it unchanged, while the
 * same colour in `customStyle` replaces the white.
 */
const compact = { backgroundColor: '#ffffff', padding: 12, borderRadius: 10 };

test.each<[KZCardProps, object]>([
  [{ style: { backgroundColor: 'red' } }, compact],
  [{ customStyle: { backgroundColor: 'red' } }, { ...compact, backgroundColor: 'red' }],
  [{ elevation: 'BOX' }, { ...compact, borderWidth: 1, borderColor: '#c1c4c6' }],
  [
    { elevation: 'FLOAT', layout: 'SPACIOUS' },
    {
      backgroundColor: '#ffffff',
      padding: 24,
      borderRadius: 20,
      borderWidth: 1,
      borderColor: '#f0f1f2',
      overflow: 'hidden',
      shadowColor: '#0b0b0b',
      shadowRadius: 24,
      shadowOpacity: 0.1,
      shadowOffset: { width: 0, height: 2 },
      elevation: 5,
    },
  ],
])('a card with %j looks like %j', (props, style) => {
  render(<KZCard testID="card" {...props} />);
  expect(StyleSheet.flatten(screen.getByTestId('card').props.style)).toEqual(style);
});
