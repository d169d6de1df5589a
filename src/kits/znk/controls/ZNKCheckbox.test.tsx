import { drawnStyles } from '@host/testing/drawnStyles';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { ZNKCheckbox } from './ZNKCheckbox';
import { ZNKCheckboxGroup } from './ZNKCheckboxGroup';

const LIGHT = '#FFFFFF';
const BLUE = '#0194f3';
const RED = '#F4555A';

test.each`
  props                                                 | fill         | border       | mark
  ${{ value: false }}                                   | ${LIGHT}     | ${'#687176'} | ${'#CDD0D1'}
  ${{ value: true }}                                    | ${BLUE}      | ${BLUE}      | ${LIGHT}
  ${{ value: false, indeterminate: true, color: null }} | ${BLUE}      | ${BLUE}      | ${LIGHT}
  ${{ value: true, color: 'green' }}                    | ${'green'}   | ${'green'}   | ${LIGHT}
  ${{ value: true, error: true, color: 'green' }}       | ${RED}       | ${RED}       | ${LIGHT}
  ${{ value: false, error: true }}                      | ${LIGHT}     | ${RED}       | ${'#CDD0D1'}
  ${{ value: true, disabled: true, error: true }}       | ${'#F2F3F3'} | ${'#F2F3F3'} | ${'#CDD0D1'}
  ${{ value: false, disabled: true }}                   | ${'#F2F3F3'} | ${'#CDD0D1'} | ${'#CDD0D1'}
`('a box with $props', ({ props, fill, border, mark }) => {
  render(<ZNKCheckbox {...props} size={'giant' as 'large'} />);
  const control = screen.getByRole('checkbox');
  expect(drawnStyles(control)[1]).toMatchObject({
    backgroundColor: fill,
    borderColor: border,
    width: 20,
    borderWidth: 1,
  });
  expect(control.findAll((part) => part.props.accentColor === mark)).not.toHaveLength(0);
});

test('a press reports the opposite of the value, and nothing while disabled', () => {
  const onChange = jest.fn();
  const checkbox = { label: 'I agree', onChange, testID: 'terms' };
  const { rerender } = render(<ZNKCheckbox {...checkbox} value={false} indeterminate />);
  const control = () => screen.getByRole('checkbox', { name: 'I agree' });
  const label = () => screen.getByTestId('terms');
  expect(control()).toBePartiallyChecked();
  fireEvent.press(label());
  rerender(<ZNKCheckbox {...checkbox} value />);
  expect(control()).toBeChecked();
  fireEvent.press(control());
  rerender(<ZNKCheckbox {...checkbox} value disabled />);
  fireEvent.press(control());
  expect(onChange.mock.calls).toEqual([[true], [false]]);
  expect(label()).toHaveStyle({ color: '#03121A' });
});

test('a group reports the list with the option added or taken out', () => {
  const onChange = jest.fn();
  const options = ['a', 'b', 'c'].map((value) => ({ value, label: value.toUpperCase() }));
  const { rerender } = render(
    <ZNKCheckboxGroup options={options} value={['a', 'b', 'a']} onChange={onChange} />,
  );
  const option = (name: string) => screen.getByRole('checkbox', { name });
  expect(option('B')).toBeChecked();
  fireEvent.press(screen.getByText('C'));
  fireEvent.press(screen.getByText('A'));
  expect(onChange.mock.calls).toEqual([[['a', 'b', 'a', 'c']], [['b']]]);

  rerender(<ZNKCheckboxGroup options={options} />);
  expect(option('B')).not.toBeChecked();
  fireEvent.press(screen.getByText('B'));
});
