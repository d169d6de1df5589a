/*
 * Checks which choice is marked as selected, what a press reports, and when the list asks to be
 * closed. The list keeps no selection and does not hide itself, so the tests look at its
 * callbacks.
 */
import { setPlatform } from '@host/testing/host';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { BackHandler } from 'react-native';
import { KZDropdown } from './KZDropdown';

/**
 * The last item has no value, so its label stands in for it, both when selected and when reported.
 */
const items = [
  { value: 'ID', label: 'Indonesia' },
  { value: 'TH', label: 'Thailand' },
  { label: 'Other' },
];

test.each`
  selectedItem | pressed        | reported
  ${'TH'}      | ${'Indonesia'} | ${{ value: 'ID', label: 'Indonesia' }}
  ${'Other'}   | ${'Other'}     | ${{ value: 'Other', label: 'Other' }}
  ${undefined} | ${'Thailand'}  | ${{ value: 'TH', label: 'Thailand' }}
`(
  'with $selectedItem selected, $pressed reports $reported',
  ({ selectedItem, pressed, reported }) => {
    const onItemSelect = jest.fn();
    render(<KZDropdown items={items} selectedItem={selectedItem} onItemSelect={onItemSelect} />);
    const selected = items.filter(({ value, label }) => (value ?? label) === selectedItem);
    expect(
      screen.queryAllByRole('radio', { checked: true }).map((row) => row.props.accessibilityLabel),
    ).toEqual(selected.map(({ label }) => label));
    fireEvent.press(screen.getByText(pressed));
    // One report per press, with only value and label. The list is still there afterwards, since
    // hiding it is left to the caller.
    expect(onItemSelect.mock.calls).toEqual([[reported]]);
    expect(screen.getByText(pressed)).toBeOnTheScreen();
  },
);

test('it asks to be closed on a press beside it and on the back button', () => {
  setPlatform('android');
  const listen = jest.spyOn(BackHandler, 'addEventListener');
  const onDismiss = jest.fn();
  render(<KZDropdown items={items} onDismiss={onDismiss} />);
  fireEvent.press(screen.getByTestId('dismiss-area'));
  // Calls the listener registered last as the system would. Its `true` says that the press was
  // handled, so the app does not go back as well.
  const pressBack = listen.mock.lastCall?.[1] as () => boolean;
  expect(pressBack()).toBe(true);
  expect(onDismiss).toHaveBeenCalledTimes(2);
});
