/*
 * Drives the slider with fingers, keys, screen reader actions and new props, and compares the
 * reported values with the drawn shifts. No real layout happens here, so layOut must run after
 * render and before a finger is put down. Its sizes give a rail of 280 for one thumb and of 260
 * for two, on which the expected numbers rest. The helper middle turns the shift of a thumb into a
 * place in the touch area.
 */
import { drawnStyles } from '@host/testing/drawnStyles';
import { putFinger } from '@host/testing/putFinger';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { I18nManager, StyleSheet } from 'react-native';
import type { ReactTestInstance } from 'react-test-renderer';
import { ZNKSlider } from './ZNKSlider';

const container = () => screen.getByTestId('slider-container');
const thumb = (index = 0) => screen.getByTestId(`slider-thumb-${index}`);
/**
 * Looks for the responder handler. The check for a string type picks the host element and passes
 * over the components that carry the same props.
 */
const touchArea = () =>
  container().find(({ type, props }) => typeof type === 'string' && props.onResponderMove);
/**
 * The track is 4 high as well, but only the highlight is positioned absolutely.
 */
const highlight = () =>
  drawnStyles(container()).find(({ height, position }) => height === 4 && position === 'absolute');
const shift = (index?: number) =>
  StyleSheet.flatten(thumb(index).props.style).transform[0].translateX;

/** In a container 300 wide and 30 high, with thumbs of 20, the rail of one thumb is 280 long. */
function layOut() {
  const lay = (element: ReactTestInstance, width: number, height: number) =>
    fireEvent(element, 'layout', { nativeEvent: { layout: { width, height } } });
  lay(container(), 300, 30);
  // Only the first thumb reports a size, which then holds for the others too.
  lay(thumb(), 20, 20);
}

/** The middle of a thumb, in the area that reaches 14 beyond the container on either side. */
const middle = (left: number) => left + 10 + 14;

test('the thumb and the highlighted part follow the finger', () => {
  const listeners = {
    onSlidingStart: jest.fn(),
    onChange: jest.fn(),
    onSlidingComplete: jest.fn(),
  };
  render(<ZNKSlider value={50} {...listeners} />);
  // Nothing has been measured yet, so the thumb is still transparent.
  expect(thumb()).toHaveStyle({ opacity: 0 });
  layOut();
  // The value 50 is half of the rail of 280, and the highlight reaches 10 further, to the middle
  // of the thumb.
  expect(shift()).toBe(140);
  expect(highlight()).toMatchObject({ start: 0, width: 150 });

  // The thumb stands 140 away, far outside its touch size of 48, so this finger is not taken.
  expect(putFinger(touchArea(), middle(0)).isTaken).toBe(false);
  const finger = putFinger(touchArea(), middle(140));
  expect(listeners.onSlidingStart).toHaveBeenCalledWith(50);
  // The distance counts from where the finger was put down. 28 of 280 is a tenth, which makes 50
  // into 60, and 29 rounds to the same 60, so no second report follows.
  finger.moveBy(28);
  finger.moveBy(29);
  expect(listeners.onChange.mock.calls).toEqual([[60]]);
  expect(shift()).toBe(168);
  expect(highlight()).toMatchObject({ width: 178 });
  finger.lift();
  finger.moveBy(100);
  expect(listeners.onSlidingComplete.mock.calls).toEqual([[60]]);
  expect(listeners.onChange).toHaveBeenCalledTimes(1);
  expect(thumb().props.accessibilityValue).toMatchObject({ now: 60 });
});

// 210 of 280 is 7.5, halfway between the steps 6 and 9, and goes up. At the end of the rail, 10 is
// closest to 9, while 11 is closest to 12, which is cut back to the maximum. Steps count from the
// minimum: 30 of 280 on a range of 95 is about 10, so 5 becomes 15.
test.each`
  why                          | props                            | distance | value
  ${'to the closest step'}     | ${{ maximumValue: 10, step: 3 }} | ${210}   | ${9}
  ${'not beyond the last one'} | ${{ maximumValue: 10, step: 3 }} | ${280}   | ${9}
  ${'from the minimum on'}     | ${{ minimumValue: 5, step: 10 }} | ${30}    | ${15}
  ${'up to the maximum'}       | ${{ maximumValue: 11, step: 3 }} | ${400}   | ${11}
  ${'freely without steps'}    | ${{ maximumValue: 1, step: 0 }}  | ${70}    | ${0.25}
`('a drag moves $why', ({ props, distance, value }) => {
  const onChange = jest.fn();
  render(<ZNKSlider value={0} onChange={onChange} {...props} />);
  layOut();
  putFinger(touchArea(), middle(0)).moveBy(distance);
  expect(onChange).toHaveBeenLastCalledWith(value);
});

test('two thumbs meet but never cross, each under its own finger', () => {
  const onChange = jest.fn();
  render(<ZNKSlider value={[20, 60]} onChange={onChange} />);
  layOut();
  // The rail is 260 long, and the second thumb stands one thumb further.
  expect([shift(0), shift(1)]).toEqual([52, 176]);
  expect(highlight()).toMatchObject({ start: 72, width: 104 });

  const first = putFinger(touchArea(), middle(52));
  const second = putFinger(touchArea(), middle(176), 0, 2);
  // 26 is a tenth of the rail of 260, so 60 becomes 70.
  second.moveBy(26);
  // 200 would take the first thumb from 20 to about 97, but it stops at the 70 where the second
  // one stands.
  first.moveBy(200);
  expect(onChange.mock.calls).toEqual([[[20, 70]], [[70, 70]]]);
  // The second thumb is now held by the first, which is also at 70. Its value stays the same, so
  // nothing is reported.
  second.moveBy(-200);
  expect(onChange).toHaveBeenCalledTimes(2);
  // Both values are 70 now, which shifts the first thumb by 182 and the second by 202. The 192
  // used below is midway between them.
  first.lift();
  second.lift();

  // Where both could be meant, the first is.
  putFinger(touchArea(), middle(192)).moveBy(-26);
  expect(onChange).toHaveBeenLastCalledWith([60, 70]);
});

test('a range that begins with nothing is opened by its second thumb', () => {
  const onChange = jest.fn();
  render(<ZNKSlider value={[0, 0]} onChange={onChange} />);
  layOut();
  // Both could be meant, but the first has nowhere to go.
  putFinger(touchArea(), middle(20)).moveBy(26);
  // The first thumb is held by the minimum below and by the second thumb above. The second moves
  // by a tenth of its rail, to 10.
  expect(onChange).toHaveBeenLastCalledWith([0, 10]);
});

test('right to left, values grow to the left', () => {
  const constants = jest.spyOn(I18nManager, 'getConstants');
  constants.mockReturnValue({ isRTL: true, doLeftAndRightSwapInRTL: true });
  const onChange = jest.fn();
  render(<ZNKSlider value={25} onChange={onChange} />);
  layOut();
  // A quarter of 280 is 70, and it is negative because the thumb sets out from the right edge.
  expect(shift()).toBe(-70);
  // Seen from the left, the thumb stands at 280 - 70 = 210. Moving 28 to the left adds a tenth, so
  // 25 becomes 35.
  putFinger(touchArea(), middle(210)).moveBy(-28);
  expect(onChange).toHaveBeenCalledWith(35);
  constants.mockRestore();
});

test('the keys move a thumb by steps and to the ends that its neighbours leave it', () => {
  const onChange = jest.fn();
  render(<ZNKSlider value={[20, 60]} step={5} onChange={onChange} />);
  // Needs no layout, as the keys work on values and not on lengths. ArrowRight adds the step of 5,
  // End stops at the second thumb's 60, and Home goes to the minimum.
  for (const key of ['ArrowRight', 'End', 'Home']) {
    fireEvent(thumb(0), 'keyDown', { nativeEvent: { key }, preventDefault() {} });
  }
  fireEvent(thumb(1), 'keyDown', { nativeEvent: { key: 'End' }, preventDefault() {} });
  expect(onChange.mock.calls).toEqual([[[25, 60]], [[60, 60]], [[0, 60]], [[0, 100]]]);
});

test('a disabled slider stays where it is', () => {
  const listeners = {
    onSlidingStart: jest.fn(),
    onChange: jest.fn(),
    onSlidingComplete: jest.fn(),
  };
  render(<ZNKSlider value={50} disabled {...listeners} />);
  layOut();
  const finger = putFinger(touchArea(), middle(140));
  finger.moveBy(28);
  finger.lift();
  fireEvent(thumb(), 'accessibilityAction', { nativeEvent: { actionName: 'increment' } });
  // The start of a touch is reported even while disabled, but neither a change nor an end follows.
  expect(listeners.onSlidingStart).toHaveBeenCalledTimes(1);
  expect(listeners.onChange).not.toHaveBeenCalled();
  expect(listeners.onSlidingComplete).not.toHaveBeenCalled();
});

test('the thumb follows its owner without a report, but the same value undoes no drag', () => {
  jest.useFakeTimers();
  const onChange = jest.fn();
  const slider = (value: number, animateTransitions = false) => (
    <ZNKSlider value={value} onChange={onChange} animateTransitions={animateTransitions} />
  );
  const { rerender } = render(slider(30));
  layOut();
  rerender(slider(70));
  // 70 hundredths of the rail of 280 are 196.
  expect(shift()).toBe(196);
  rerender(slider(20, true));
  // With the transition, the thumb is still on its way from 196 to 56, the place of 20.
  expect(shift()).toBeGreaterThan(56);
  act(() => jest.advanceTimersByTime(200));
  rerender(slider(20));
  expect(shift()).toBe(56);
  expect(onChange).not.toHaveBeenCalled();

  fireEvent(thumb(), 'accessibilityAction', { nativeEvent: { actionName: 'increment' } });
  expect(onChange.mock.calls).toEqual([[21]]);
  // The owner passes the same 20 as before the step. That is no new value, so the thumb keeps its
  // 21.
  rerender(slider(20));
  expect(thumb().props.accessibilityValue).toMatchObject({ now: 21 });
  jest.useRealTimers();
});

// The last row has both states at once and shows that disabled outranks error.
test.each`
  state                               | color
  ${{}}                               | ${'#0194f3'}
  ${{ minimumTrackTintColor: 'red' }} | ${'red'}
  ${{ error: true }}                  | ${'#F4555A'}
  ${{ error: true, disabled: true }}  | ${'#F2F3F3'}
`('$state makes the highlighted part $color', ({ state, color }) => {
  render(<ZNKSlider value={50} {...state} />);
  expect(highlight()?.backgroundColor).toBe(color);
});
