import { putFinger } from '@host/testing/putFinger';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type ComponentProps, useState } from 'react';
import { StyleSheet } from 'react-native';
import { KZSlider } from './KZSlider';

type Value = number | readonly number[];
type SliderProps = Partial<ComponentProps<typeof KZSlider<Value>>> & { value: Value };

const onChange = jest.fn();

/** Keeps the value, as every owner does. */
function Owner({ value: start, ...rest }: SliderProps) {
  const [value, setValue] = useState(start);
  const change = (next: Value) => {
    onChange(next);
    setValue(next);
  };
  return (
    <KZSlider
      minValue={0}
      maxValue={100}
      {...rest}
      value={value}
      onChange={change}
      testID="price"
    />
  );
}

const thumb = (index = 0) => screen.getByTestId(`price-thumb${index}`);
const shift = (index?: number) =>
  StyleSheet.flatten(thumb(index).props.style).transform[0].translateX;

/** A track 224 wide lets the thumbs travel 200. */
function show(props: SliderProps) {
  render(<Owner {...props} />);
  const track = screen
    .getByTestId('price')
    .find(({ type, props: { onLayout } }) => typeof type === 'string' && onLayout);
  fireEvent(track, 'layout', { nativeEvent: { layout: { width: 224 } } });
}

const small = { maxValue: 10, step: 3 };

test.each`
  why                            | props                                  | distance | value       | shown
  ${'in steps'}                  | ${{ value: 0 }}                        | ${101}   | ${51}       | ${102}
  ${'to the end, off the steps'} | ${{ value: 0, ...small }}              | ${300}   | ${10}       | ${200}
  ${'no further than the end'}   | ${{ value: 0, maxValue: 11, step: 3 }} | ${196}   | ${11}       | ${200}
  ${'from a minimum of its own'} | ${{ value: 50, minValue: 50 }}         | ${100}   | ${75}       | ${100}
  ${'one end of a range'}        | ${{ value: [20, 60] }}                 | ${40}    | ${[40, 60]} | ${80}
`('a drag moves $why', ({ props, distance, value, shown }) => {
  show(props);
  const finger = putFinger(thumb(), 12);
  finger.moveBy(distance);
  finger.moveBy(distance);
  expect(onChange.mock.calls).toEqual([[value]]);
  expect(shift()).toBeCloseTo(shown);
  finger.lift();
  expect(shift()).toBeCloseTo(shown);
  expect(onChange).toHaveBeenCalledTimes(1);
});

test('the ends of a range meet, and the last one moved lies on top', () => {
  show({ value: [20, 60] });
  const first = putFinger(thumb(0), 12);
  first.moveBy(80);
  expect(onChange).toHaveBeenLastCalledWith([60, 60]);
  expect(putFinger(thumb(1), 12).isTaken).toBe(false);
  first.moveBy(90);
  expect(shift(0)).toBe(120);
  first.lose();
  expect(thumb(0)).toHaveStyle({ zIndex: 2 });

  const second = putFinger(thumb(1), 12);
  second.moveBy(-20);
  expect(onChange).toHaveBeenCalledTimes(1);
  second.moveBy(20);
  expect(onChange).toHaveBeenLastCalledWith([60, 70]);
  expect(thumb(1)).toHaveStyle({ zIndex: 2 });
});

test.each`
  value         | movable
  ${[0, 0]}     | ${1}
  ${[100, 100]} | ${0}
`('of the thumbs at $value, number $movable lies on top and can leave', ({ value, movable }) => {
  show({ value });
  expect(thumb(movable)).toHaveStyle({ zIndex: 2 });
});

test.each`
  value         | corrected     | shown
  ${150}        | ${100}        | ${[200]}
  ${7.3}        | ${undefined}  | ${[15]}
  ${[80, 20]}   | ${[20, 80]}   | ${[40, 160]}
  ${[50, 150]}  | ${[50, 100]}  | ${[100, 200]}
  ${[150, 170]} | ${[100, 100]} | ${[200, 200]}
`('$value is corrected to $corrected', ({ value, corrected, shown }) => {
  show({ value });
  expect(onChange.mock.calls).toEqual(corrected === undefined ? [] : [[corrected]]);
  expect(shown.map((_: number, index: number) => shift(index))).toEqual(shown);
});

test('a disabled slider takes no touch and marks only the chosen steps', () => {
  const markers = () =>
    screen
      .getByTestId('price')
      .findAll(
        ({ type, props }) =>
          typeof type === 'string' && StyleSheet.flatten(props.style)?.width === 4,
      ).length;
  show({ value: [20, 60], step: 10 });
  expect(markers()).toBe(9);
  screen.unmount();
  show({ value: [20, 60], step: 10, disabled: true });
  expect(markers()).toBe(3);
  expect(putFinger(thumb(), 12).isTaken).toBe(false);
});

test('a screen reader moves a thumb step by step, and a key as far as the other one', () => {
  show({ value: [20, 28], step: 5 });
  for (const actionName of ['increment', 'decrement']) {
    act(() => thumb().props.onAccessibilityAction({ nativeEvent: { actionName } }));
  }
  const end = { nativeEvent: { key: 'End' }, preventDefault: jest.fn() };
  act(() => thumb().props.onKeyDown(end));
  act(() => thumb().props.onKeyDown(end));
  expect(onChange.mock.calls).toEqual([[[25, 28]], [[20, 28]], [[28, 28]]]);
  expect(shift()).toBe(56);
});
