import { callsTo } from '@host/testing/host';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { ZNKButton } from '../controls/ZNKButton';
import { ZNKInfoBox } from './ZNKInfoBox';

const styleOf = (text: string) => StyleSheet.flatten(screen.getByText(text).props.style);

test.each`
  variant             | inkVariant   | background   | ink
  ${ZNKInfoBox.ALERT} | ${undefined} | ${'#FCE3E4'} | ${'#E7090E'}
  ${ZNKInfoBox.ALERT} | ${'dark'}    | ${'#FCE3E4'} | ${'#03121A'}
  ${'alert'}          | ${undefined} | ${'#FCE3E4'} | ${'#E7090E'}
  ${'toString'}       | ${undefined} | ${'#F7F9FA'} | ${'#03121A'}
  ${undefined}        | ${undefined} | ${'#F7F9FA'} | ${'#03121A'}
`('variant $variant with ink $inkVariant is $ink on $background', (row) => {
  const message = 'Read <a href="https://example.com/terms">the terms</a>';
  render(<ZNKInfoBox variant={row.variant} inkVariant={row.inkVariant} message={message} />);
  expect(screen.root).toHaveStyle({ backgroundColor: row.background, borderLeftWidth: 3 });
  expect(styleOf('Read the terms').color).toBe(row.ink);
  expect(styleOf('the terms')).toMatchObject({ color: row.ink, fontWeight: '400' });

  fireEvent.press(screen.getByText('the terms'));
  expect(callsTo('QVNDeeplink', 'openURL')[0][0]).toBe('https://example.com/terms');
});

test('the action stands at the start, whatever its own style says', () => {
  const button = <ZNKButton text="Renew" style={{ marginTop: 99, backgroundColor: 'red' }} />;
  render(<ZNKInfoBox variant={ZNKInfoBox.WARNING} message="Soon over" Action={button} />);
  const action = StyleSheet.flatten(screen.getByRole('button', { name: 'Renew' }).props.style);
  expect(action).toMatchObject({ marginTop: 4, alignItems: 'flex-start' });
  expect(action.backgroundColor).not.toBe('red');
});
