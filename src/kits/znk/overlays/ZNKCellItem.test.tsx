import { render, screen } from '@testing-library/react-native';
import { StyleSheet, Text } from 'react-native';
import { ZNKCellItem } from './ZNKCellItem';

const named = (name: string) => () => <Text>{name}</Text>;
const colorOf = (text: string) => StyleSheet.flatten(screen.getByText(text).props.style).color;

test('a start component comes before the icon, which stands in for an absent one', () => {
  const { rerender } = render(<ZNKCellItem StartComponent={named('start')} Icon={named('icon')} />);
  expect([screen.queryByText('start'), screen.queryByText('icon')].map(Boolean)).toEqual([
    true,
    false,
  ]);
  rerender(<ZNKCellItem StartComponent={null} Icon={named('icon')} />);
  expect(screen.getByText('icon')).toBeTruthy();
});

test.each`
  state                                          | text         | description
  ${{}}                                          | ${'#03121A'} | ${'#687176'}
  ${{ isTextSecondary: true }}                   | ${'#687176'} | ${'#687176'}
  ${{ isTextSecondary: true, disabled: true }}   | ${'#CDD0D1'} | ${'#CDD0D1'}
  ${{ style: { color: 'red' }, disabled: true }} | ${'red'}     | ${'#CDD0D1'}
`('with $state the text is $text and the description $description', (row) => {
  render(<ZNKCellItem cellText="Bali" description="Island" {...row.state} />);
  expect([colorOf('Bali'), colorOf('Island')]).toEqual([row.text, row.description]);
});
