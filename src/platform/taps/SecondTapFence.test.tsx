import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { SecondTapFence } from './SecondTapFence';
import { noteChangeUnderFinger } from './secondTap';

test.each([
  ['scrolled', false],
  ['tapped', true],
])(
  'where a finger has %s and something has changed, the next one is stopped: %s',
  (did, isStopped) => {
    render(
      <SecondTapFence>
        <Text>Send</Text>
      </SecondTapFence>,
    );
    const { props } = screen.root;
    const touch = (timestamp: number) =>
      props.onStartShouldSetResponderCapture({
        nativeEvent: { pageX: 100, pageY: 500, timestamp },
      });
    expect(touch(1000)).toBe(false);
    if (did === 'scrolled') props.onTouchCancel();
    noteChangeUnderFinger();
    expect(touch(1200)).toBe(isStopped);
  },
);
