import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Modal } from 'react-native';
import { setLanguage } from '@/localisation/i18nFacade';
import { LoadingPopup } from './LoadingPopup';

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.useRealTimers();
  setLanguage('en');
});

const finishMoving = () => act(() => jest.advanceTimersByTime(1000));

test('waits until its owner closes it, and tells when it has gone', () => {
  const onModalHide = jest.fn();
  const { rerender } = render(<LoadingPopup visible onModalHide={onModalHide} />);
  finishMoving();
  fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');
  expect(screen.getByText(/^We are currently verifying/)).toBeOnTheScreen();

  setLanguage('id');
  rerender(<LoadingPopup visible message="" onModalHide={onModalHide} />);
  expect(screen.queryByText(/^We are/)).toBeNull();

  rerender(<LoadingPopup visible={false} onModalHide={onModalHide} />);
  expect(onModalHide).not.toHaveBeenCalled();
  finishMoving();
  expect(onModalHide).toHaveBeenCalledTimes(1);
  expect(screen.toJSON()).toBeNull();
});
