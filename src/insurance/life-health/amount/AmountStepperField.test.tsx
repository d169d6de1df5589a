/*
 * Checks the stepper field through what a user does: typing, holding a button, or pressing it by
 * screen reader. Each test renders the field with open, acts on it, and compares the shown text
 * and the calls of onChange. Time is faked, so the repeats of a held button come when wait moves
 * the clock.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { AmountStepperField, type AmountStepperHandle } from './AmountStepperField';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * Shared by the tests, so open clears it first; what it holds afterwards belongs to the field just
 * rendered.
 */
const onChange = jest.fn();
const field = createRef<AmountStepperHandle>();

/**
 * The bounds are 100 to 900 in steps of 50 unless more, spread last, replaces them.
 */
const open = (value: number, more = {}) => {
  onChange.mockClear();
  return render(
    <AmountStepperField
      ref={field}
      value={value}
      minValue={100}
      maxValue={900}
      step={50}
      currency="USD"
      accessibilityLabel="Cash"
      onChange={onChange}
      {...more}
    />,
  );
};

const input = () => screen.getByLabelText('Cash');
const button = (name: 'Increase' | 'Decrease') =>
  screen.getByRole('button', { name: `${name}, Cash` });
/**
 * The formatter may put a no-break space after the currency sign; a plain one makes the text easy
 * to compare.
 */
const shown = () => input().props.value.replace('\u00a0', ' ');
/**
 * The amount is carried out through a variable, since act doesn't pass on what its callback
 * returns. With no field mounted it stays undefined.
 */
function commit() {
  let amount: number | undefined;
  act(() => {
    amount = field.current?.commit();
  });
  return amount;
}
const wait = (time: number) => act(() => jest.advanceTimersByTime(time));

// Columns: the name, the text typed, the text shown meanwhile, and the amount after the blur. For
// 125 the grid gives 125 / 50 = 2.5, rounded to 3 steps, hence 150. A lone minus stands for no
// number, so the 400 from before stays.
test.each([
  ['to the next step', '123', '123', 100],
  ['up from a half', '125', '125', 150],
  ['down to the highest', '2000', '2,000', 900],
  ['to the lowest, when nothing is left', '', '', 100],
  ['to the lowest from below zero', '-5', '-5', 100],
  ['nowhere at a lone minus', '-', '-', 400],
  ['nowhere at a letter', '4a', '400', 400],
])('a typed amount goes %s', (_, typed, whileTyping, amount) => {
  open(400);
  fireEvent(input(), 'focus');
  expect(shown()).toBe('400');
  fireEvent.changeText(input(), typed);
  expect(shown()).toBe(whileTyping);
  fireEvent(input(), 'blur');
  expect(shown()).toBe(`US$ ${amount}`);
  expect(onChange.mock.calls).toEqual([[amount]]);
});

test('a fraction survives the focus, and the end of typing gives the amount at once', () => {
  open(12.5, { minValue: 0.5, step: 0.5 });
  fireEvent(input(), 'focus');
  // The focus writes the whole part alone but keeps 12.5 as the number behind it, so ending
  // without a change loses nothing.
  expect(commit()).toBe(12.5);
  expect(shown()).toBe('US$ 12.50');

  fireEvent(input(), 'focus');
  fireEvent.changeText(input(), '300');
  expect(commit()).toBe(300);
  // A phone tells of the end later.
  fireEvent(input(), 'blur');
  // The late blur adds no third call, because commit has already cleared the typed state.
  expect(onChange.mock.calls).toEqual([[12.5], [300]]);
});

test('a held button goes on ever faster, until it is let go or the field is gone', () => {
  const { unmount } = open(120);
  // 120 / 50 is 2.4, so the field starts at 2 steps. Moving the start onto the grid isn't
  // reported.
  expect(shown()).toBe('US$ 100');
  expect(onChange).not.toHaveBeenCalled();

  fireEvent(button('Increase'), 'pressIn');
  expect(shown()).toBe('US$ 150');
  wait(184);
  expect(shown()).toBe('US$ 150');
  // The first step comes at once, the next after 185 ms, then 170 and 155: three more steps take
  // 150 to 300.
  wait(1 + 170 + 155);
  expect(shown()).toBe('US$ 300');
  fireEvent(button('Increase'), 'pressOut');
  // The press that follows a touch is its echo and must not step again.
  fireEvent.press(button('Increase'));
  wait(2000);
  expect(shown()).toBe('US$ 300');

  // A screen reader reports the press alone.
  fireEvent.press(button('Decrease'));
  expect(shown()).toBe('US$ 250');

  fireEvent(button('Increase'), 'pressIn');
  // Thirteen steps lead from 250 to 900, the last about 1.3 seconds in; after that the bound
  // holds.
  wait(5000);
  expect(shown()).toBe('US$ 900');
  unmount();
  onChange.mockClear();
  wait(1000);
  expect(onChange).not.toHaveBeenCalled();
});

test('a button steps on from what is being typed', () => {
  open(400);
  fireEvent(input(), 'focus');
  fireEvent.changeText(input(), '610');
  fireEvent(button('Increase'), 'pressIn');
  fireEvent(button('Increase'), 'pressOut');
  expect(shown()).toBe('650');
  fireEvent(input(), 'blur');
  // 610 goes to 600 on the grid, then one step up. The blur reports 650 again, as the field was
  // still being typed in.
  expect(onChange.mock.calls).toEqual([[650], [650]]);
});
