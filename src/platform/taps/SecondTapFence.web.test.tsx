import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { SecondTapFence } from './SecondTapFence.web';
import { noteChangeUnderFinger } from './secondTap';

interface Tap {
  time: number;
  pointerType?: string;
  counted?: number;
  /** What is there when the finger comes down. */
  touched?: { isConnected: boolean; matches: () => boolean };
  whileDown?: () => void;
}

const button = { isConnected: true, matches: () => false };

/** Draws a fence, and returns a tap on it that tells whether it was stopped. */
function drawFence() {
  render(
    <SecondTapFence>
      <Text>Send</Text>
    </SecondTapFence>,
  );
  const { props } = screen.root;
  return ({ time, pointerType = 'touch', counted = 1, touched = button, whileDown }: Tap) => {
    const event = {
      pageX: 100,
      pageY: 500,
      timeStamp: time,
      detail: counted,
      preventDefault() {},
      stopPropagation: jest.fn(),
    };
    props.onPointerDownCapture({ pointerType, target: { closest: () => touched } });
    whileDown?.();
    props.onMouseDownCapture(event);
    event.stopPropagation.mockClear();
    props.onClickCapture(event);
    return event.stopPropagation.mock.calls.length > 0;
  };
}

test.each`
  pointerType | counted | isStopped | what
  ${'touch'}  | ${1}    | ${true}   | ${'a second tap, which no phone’s browser counts,'}
  ${'mouse'}  | ${2}    | ${true}   | ${'a double click'}
  ${'mouse'}  | ${1}    | ${false}  | ${'a click of its own'}
`(
  '$what is stopped where something has changed: $isStopped',
  ({ pointerType, counted, isStopped }) => {
    const tap = drawFence();
    expect(tap({ time: 1000, pointerType })).toBe(false);
    noteChangeUnderFinger();
    expect(tap({ time: 1150, pointerType, counted })).toBe(isStopped);
  },
);

test('a tap on what is busy or goes away meanwhile presses nothing that is there when it ends', () => {
  const tap = drawFence();
  let isBusy = true;
  const busyButton = { isConnected: true, matches: () => isBusy };
  const answer = () => {
    isBusy = false;
  };
  expect(tap({ time: 5000, touched: busyButton, whileDown: answer })).toBe(true);
  expect(tap({ time: 6000, touched: busyButton })).toBe(false);

  const dialog = { ...button };
  const close = () => {
    dialog.isConnected = false;
  };
  expect(tap({ time: 7000, touched: dialog, whileDown: close })).toBe(true);
});
