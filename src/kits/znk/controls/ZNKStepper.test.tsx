import { fireEvent, render, screen } from '@testing-library/react-native';
import { ZNKStepper, type ZNKStepperProps } from './ZNKStepper';

const onChange = jest.fn();
const decrease = () => screen.getByRole('button', { name: 'Decrease, Adults' });
const increase = () => screen.getByRole('button', { name: 'Increase, Adults' });
const open = (props?: ZNKStepperProps) => {
  render(<ZNKStepper accessibilityLabel="Adults" {...props} onChange={onChange} />);
  return screen.getByDisplayValue(String(props?.value ?? 0));
};

test('the buttons keep the count in its range', () => {
  const field = open({ value: 0, minValue: 1, maxValue: 2 });
  fireEvent.press(decrease());
  fireEvent.press(increase());
  fireEvent.press(increase());
  fireEvent.press(increase());
  expect(increase()).toBeDisabled();
  fireEvent.press(decrease());
  expect(onChange.mock.calls).toEqual([[1], [2], [1]]);
  expect(field.props.value).toBe('1');
});

test('only digits change the count, and the field ends up showing it', () => {
  const field = open({ value: 5, minValue: 2 });
  const edits: [string, number | undefined, string][] = [
    ['1234', 999, '999'],
    ['9999', 999, '9999'],
    ['0', 2, '2'],
    ['0005', 5, '5'],
    ['-1', undefined, '-1'],
    ['2 ', undefined, '2 '],
    ['1.5', undefined, '1.5'],
    ['', undefined, ''],
  ];
  for (const [typed, reported, shown] of edits) {
    onChange.mockClear();
    fireEvent.changeText(field, typed);
    const reports = reported === undefined ? [] : [[reported]];
    expect([typed, field.props.value, onChange.mock.calls]).toEqual([typed, shown, reports]);
  }
  fireEvent(field, 'blur');
  expect(field.props.value).toBe('5');
});

test('a number may begin with a digit below the smallest count', () => {
  const field = open({ value: 15, minValue: 10 });
  for (const typed of ['2', '25', '3']) fireEvent.changeText(field, typed);
  expect(onChange.mock.calls).toEqual([[25]]);
  fireEvent(field, 'blur');
  expect(onChange.mock.calls).toEqual([[25], [10]]);
  expect(field.props.value).toBe('10');
});
