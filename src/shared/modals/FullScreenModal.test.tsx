import { fireEvent, render, screen } from '@testing-library/react-native';
import { Button, Modal, Text } from 'react-native';
import { ModalWithHeader } from './ModalWithHeader';
import { QVNFullScreenModal } from './QVNFullScreenModal';

const pressBack = () => fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');

/** Draws a close button of its own. */
const Calendar = ({ onCloseButtonPress }: { onCloseButtonPress?: () => void }) => (
  <Button title="Close" accessibilityLabel="Close" onPress={onCloseButtonPress} />
);

test.each([
  [
    'ModalWithHeader',
    (close: () => void) => (
      <ModalWithHeader isVisible title="Dates" themeColor="blue" onCloseButtonPress={close}>
        <Text>Choose</Text>
      </ModalWithHeader>
    ),
  ],
  [
    'QVNFullScreenModal',
    (close: () => void) => (
      <QVNFullScreenModal isVisible themeColor="blue" onCloseButtonPress={close}>
        <Calendar />
      </QVNFullScreenModal>
    ),
  ],
])('%s leaves it to its owner to close it', (_name, modal) => {
  const close = jest.fn();
  render(modal(close));
  fireEvent.press(screen.getByLabelText('Close'));
  expect(close).toHaveBeenCalledTimes(1);
  pressBack();
  expect(close).toHaveBeenCalledTimes(2);
  expect(screen.getByLabelText('Close')).toBeVisible();
});

test('QVNFullScreenModal takes one child, which may be a fragment', () => {
  jest.spyOn(console, 'error').mockImplementation();
  const modal = (children: object) => (
    <QVNFullScreenModal isVisible themeColor="blue" onCloseButtonPress={jest.fn()}>
      {children as never}
    </QVNFullScreenModal>
  );
  render(
    modal(
      <>
        <Text>One</Text>
        <Text>Two</Text>
      </>,
    ),
  );
  expect(screen.getByText('Two')).toBeVisible();
  expect(console.error).not.toHaveBeenCalled();
  expect(() => render(modal([<Text key={1} />, <Text key={2} />]))).toThrow(
    '[VeltrosCore - QVNFullScreenModal] Root Children Must only 1',
  );
});
