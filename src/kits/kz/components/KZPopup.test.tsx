import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Dimensions, Modal, StyleSheet, Text } from 'react-native';
import { KZPopup, type KZPopupProps } from './KZPopup';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const wait = (time: number) => act(() => jest.advanceTimersByTime(time));

const onPopupClose = jest.fn();
const popup = (props?: Partial<KZPopupProps>) => (
  <KZPopup isVisible withCloseButton testID="popup" onPopupClose={onPopupClose} {...props}>
    <Text>Leave?</Text>
  </KZPopup>
);

const leaveBy = {
  button: () => fireEvent.press(screen.getByLabelText('Close')),
  backdrop: () => fireEvent.press(screen.getByTestId('popup-overlay')),
  back: () => fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose'),
};

test.each`
  way           | dismissible | closes
  ${'button'}   | ${false}    | ${true}
  ${'back'}     | ${false}    | ${true}
  ${'backdrop'} | ${false}    | ${false}
  ${'backdrop'} | ${true}     | ${true}
`('dismissible $dismissible, the $way closes it: $closes', ({ way, dismissible, closes }) => {
  const { rerender } = render(popup({ dismissible }));
  wait(450);
  leaveBy[way as keyof typeof leaveBy]();
  wait(150);
  expect(onPopupClose).not.toHaveBeenCalled();
  wait(100);
  expect(onPopupClose).toHaveBeenCalledTimes(closes ? 1 : 0);
  expect(screen.queryAllByText('Leave?')).toHaveLength(closes ? 0 : 1);

  // The owner's answer closes nothing twice.
  rerender(popup({ isVisible: false }));
  wait(300);
  expect(onPopupClose).toHaveBeenCalledTimes(1);
  wait(100);
  rerender(popup());
  expect(screen.getByText('Leave?')).toBeOnTheScreen();
});

test('reopened while it closes, it stays', () => {
  const { rerender } = render(popup());
  wait(450);
  leaveBy.backdrop();
  rerender(popup({ isVisible: false }));
  wait(100);
  rerender(popup());
  wait(1000);
  expect(onPopupClose).not.toHaveBeenCalled();
  expect(StyleSheet.flatten(screen.getByTestId('popup').props.style)).toMatchObject({ opacity: 1 });
});

test.each`
  window  | width         | drawn
  ${360}  | ${216}        | ${360}
  ${1280} | ${700}        | ${700}
  ${1280} | ${1200}       | ${960}
  ${1280} | ${500}        | ${640}
  ${1280} | ${'80%'}      | ${1024}
  ${1280} | ${'50vw'}     | ${640}
  ${1280} | ${'auto'}     | ${1280}
  ${1280} | ${'1200'}     | ${960}
  ${1280} | ${Number.NaN} | ${640}
`('in a window of $window a width of $width is $drawn', ({ window, width, drawn }) => {
  Dimensions.set({ window: { ...Dimensions.get('window'), width: window } });
  render(popup({ width }));
  expect(StyleSheet.flatten(screen.getByTestId('popup').props.style).width).toBe(drawn);
});
