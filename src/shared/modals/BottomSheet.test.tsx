import { setPlatform } from '@host/testing/host';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type ComponentProps, createRef } from 'react';
import { Dimensions, Modal, StyleSheet, Text } from 'react-native';
import type { SnackbarHandle } from '@/kits/znk/controls/snackbar/createSnackbarPresenter';
import { BottomSheet } from './BottomSheet';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const onClose = jest.fn();
const sheet = (props?: Partial<ComponentProps<typeof BottomSheet>>) => (
  <BottomSheet isVisible testID="box" title="Save it to" onClose={onClose} {...props}>
    <Text>Bali</Text>
  </BottomSheet>
);

const turnPhone = (height: number) =>
  act(() => Dimensions.set({ window: { ...Dimensions.get('window'), height } }));

/** The height that the sheet may take. */
function limit() {
  const [view] = screen.root.findAll(
    ({ props }) => StyleSheet.flatten(props.style)?.maxHeight !== undefined,
  );
  return StyleSheet.flatten(view.props.style).maxHeight;
}

test('each way out asks its owner to close it', () => {
  setPlatform('android');
  render(sheet({ withCloseButton: true }));
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  fireEvent.press(screen.getByTestId('modal-backdrop'));
  fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');
  expect(onClose).toHaveBeenCalledTimes(3);
  expect(screen.getByText('Bali')).toBeVisible();
});

test('it never takes more than three quarters of the phone, also when that is turned', () => {
  turnPhone(800);
  const { rerender } = render(sheet());
  expect(limit()).toBe(600);
  turnPhone(400);
  expect(limit()).toBe(300);
  rerender(sheet({ maxHeight: 250 }));
  expect(limit()).toBe(250);
  turnPhone(320);
  expect(limit()).toBe(240);
});

test('it has a header for a title or a close button, and messages of its own', () => {
  const messages = createRef<SnackbarHandle>();
  const { rerender } = render(sheet({ title: '', subtitle: 'A list', messages }));
  expect(screen.queryByRole('header')).toBeNull();
  expect(screen.queryByText('A list')).toBeNull();
  act(() => messages.current?.show({ message: 'Not saved' }));
  expect(screen.getByText('Not saved')).toBeTruthy();
  rerender(sheet({ subtitle: 'A list' }));
  expect(screen.getByRole('header', { name: 'Save it to' })).toBeTruthy();
  expect(screen.getByText('A list')).toBeTruthy();
});
