import { act } from '@testing-library/react-native';
import type { ReactTestInstance } from 'react-test-renderer';

/** Puts a finger on the part of a control that takes its touches, at a point within that part. */
export function putFinger(part: ReactTestInstance, startX: number, startY = 0, identifier = 1) {
  const tell = (handler: string, x: number): unknown => {
    const place = { locationX: x, locationY: startY, pageX: x, pageY: startY };
    const touch = { ...place, identifier, target: 1 };
    let answer: unknown;
    act(() => {
      answer = part.props[handler]({ nativeEvent: { ...touch, changedTouches: [touch] } });
    });
    return answer;
  };
  const isTaken = tell('onStartShouldSetResponder', startX) === true;
  if (isTaken) {
    tell('onResponderGrant', startX);
    tell('onResponderStart', startX);
  }
  return {
    isTaken,
    moveBy: (distance: number) => tell('onResponderMove', startX + distance),
    lift: () => tell('onResponderEnd', startX),
    /** The system needs the touch for something else. */
    lose: () => tell('onResponderTerminate', startX),
  };
}
