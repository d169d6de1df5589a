import { fireEvent, render, screen } from '@testing-library/react-native';
import { KZNumberStepper, type KZNumberStepperProps } from './KZNumberStepper';

const onChange = jest.fn();
const stepper = (props: KZNumberStepperProps) => <KZNumberStepper {...props} onChange={onChange} />;

test.each`
  props                                      | event         | reported
  ${{ value: 0 }}                            | ${'Decrease'} | ${undefined}
  ${{ value: 0 }}                            | ${'Increase'} | ${1}
  ${{ value: 999 }}                          | ${'Increase'} | ${undefined}
  ${{ value: 3, interval: 10 }}              | ${'Decrease'} | ${0}
  ${{ value: 3, interval: 10, maxValue: 8 }} | ${'Increase'} | ${8}
  ${{ value: 3, disabled: true }}            | ${'Increase'} | ${undefined}
  ${{ value: 50 }}                           | ${'1000'}     | ${999}
  ${{ value: 5, minValue: 2 }}               | ${''}         | ${2}
  ${{ value: 5 }}                            | ${'12ab'}     | ${12}
  ${{ value: 5 }}                            | ${'05'}       | ${undefined}
`('$props, then "$event", reports $reported', ({ props, event, reported }) => {
  render(stepper(props));
  const button = screen.queryByRole('button', { name: event });
  if (button) fireEvent.press(button);
  else fireEvent.changeText(screen.getByDisplayValue(String(props.value)), event);
  expect(onChange.mock.calls).toEqual(reported === undefined ? [] : [[reported]]);
});

test('a number may begin with a digit below the smallest one', () => {
  render(stepper({ value: 15, minValue: 10 }));
  const field = screen.getByDisplayValue('15');
  fireEvent.changeText(field, '2');
  expect(field.props.value).toBe('2');
  expect(onChange).not.toHaveBeenCalled();
  fireEvent(field, 'blur');
  expect(onChange.mock.calls).toEqual([[10]]);
});

test('a number outside the range is brought back at once', () => {
  const { rerender } = render(stepper({ minValue: 2 }));
  rerender(stepper({ minValue: 2, value: 2 }));
  rerender(stepper({ minValue: 3, value: 2 }));
  expect(onChange.mock.calls).toEqual([[2], [3]]);
});
