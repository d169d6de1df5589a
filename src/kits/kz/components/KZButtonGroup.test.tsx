import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { CheckIcon } from '@/kits/common/pictures/CheckIcon';
import { PlusIcon } from '@/kits/common/pictures/PlusIcon';
import { KZButtonGroup, type KZButtonGroupHandle } from './KZButtonGroup';

const items = [
  { value: 'a', label: 'Adults', TrailingIcon: PlusIcon, ActiveTrailingIcon: CheckIcon },
  { value: 'b', label: 'Children' },
  { value: 'c', label: 'Infants' },
];

const selected = () =>
  screen.queryAllByRole('checkbox', { checked: true }).map(({ props }) => props.testID);

test.each`
  multipleValue | initialValues | shown        | reports
  ${false}      | ${['a', 'b']} | ${['who-a']} | ${[['b'], ['c'], []]}
  ${true}       | ${['a']}      | ${['who-a']} | ${[['a', 'b'], ['a', 'b', 'c'], ['a', 'b']]}
`('several at once: $multipleValue', ({ multipleValue, initialValues, shown, reports }) => {
  const onChange = jest.fn();
  const ref = createRef<KZButtonGroupHandle>();
  const group = { items, onChange, multipleValue, ref, testID: 'who' };
  const { rerender } = render(<KZButtonGroup {...group} initialValues={initialValues} />);
  expect(selected()).toEqual(shown);
  expect(screen.UNSAFE_getByType(CheckIcon)).toBeTruthy();
  expect(onChange).not.toHaveBeenCalled();
  for (const label of ['Children', 'Infants', 'Infants']) fireEvent.press(screen.getByText(label));

  act(() => ref.current?.clear());
  expect(selected()).toEqual([]);
  expect(screen.UNSAFE_getByType(PlusIcon)).toBeTruthy();
  rerender(<KZButtonGroup {...group} initialValues={['c']} singleRow />);
  act(() => ref.current?.reset());
  expect(selected()).toEqual(shown);
  expect(screen.getByTestId('who-singlerow-container')).toBeTruthy();
  expect(onChange.mock.calls).toEqual([...reports, [], initialValues].map((values) => [values]));
});
