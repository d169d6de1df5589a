import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { SecondTapFence } from './SecondTapFence.web';
import { noteChangeUnderFinger } from './secondTap';

test.each`
  pointerType | counted | isStopped | what
  ${'touch'}  | ${1}    | ${true}   | ${'a second tap, which no phone’s browser counts,'}
  ${'mouse'}  | ${2}    | ${true}   | ${'a double click'}
  ${'mouse'}  | ${1}    | ${false}  | ${'a click of its own'}
`(
  '$what is stopped where something has changed: $isStopped',
  ({ pointerType, counted, isStopped }) => {
    render(
      <SecondTapFence>
        <Text>Send</Text>
      </SecondTapFence>,
    );
    const { props } = screen.root;
    const tap = (timeStamp: number, detail: number) => {
      const event = {
        pageX: 100,
        pageY: 500,
        timeStamp,
        detail,
        preventDefault() {},
        stopPropagation: jest.fn(),
      };
      props.onPointerDownCapture({ pointerType });
      props.onMouseDownCapture(event);
      event.stopPropagation.mockClear();
      props.onClickCapture(event);
      return event.stopPropagation.mock.calls.length > 0;
    };
    expect(tap(1000, 1)).toBe(false);
    noteChangeUnderFinger();
    expect(tap(1150, counted)).toBe(isStopped);
  },
);
