import { drawnStyles } from '@host/testing/drawnStyles';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import { ZNKRadioButton } from './ZNKRadioButton';
import { ZNKRadioButtonGroup } from './ZNKRadioButtonGroup';

const BLUE = '#0194f3';
const GREY = '#CDD0D1';

test.each`
  props                                              | ring         | fill
  ${{ value: true }}                                 | ${BLUE}      | ${BLUE}
  ${{ value: true, color: 'green', error: true }}    | ${'green'}   | ${'green'}
  ${{ value: true, color: 'green', disabled: true }} | ${GREY}      | ${GREY}
  ${{ value: false, color: 'green' }}                | ${'#687176'} | ${undefined}
  ${{ value: false, disabled: true }}                | ${GREY}      | ${undefined}
  ${{ value: false, disabled: true, error: true }}   | ${'#F4555A'} | ${undefined}
`('a mark with $props', ({ props, ring, fill }) => {
  render(<ZNKRadioButton {...props} size="large" />);
  const [, frame, circle] = drawnStyles(screen.getByRole('radio'));
  expect(frame.width).toBe(26);
  expect(circle).toMatchObject({
    width: 28,
    borderWidth: props.value ? 1 : 2,
    borderColor: ring,
    backgroundColor: fill,
  });
});

test('a button reports the opposite of its value, a group the pressed option', () => {
  const onChange = jest.fn();
  const options = [
    { value: 1, label: 'Flight' },
    { value: 2, label: 'Hotel', description: 'With breakfast' },
    { value: 3, label: 'Visa', disabled: true },
  ];
  render(
    <View>
      <ZNKRadioButton value label="Alone" description="Yes" onChange={onChange} />
      <ZNKRadioButton description="Unlabelled" />
      <ZNKRadioButtonGroup options={options} value={2} onChange={onChange} />
    </View>,
  );
  expect(screen.queryByText('Unlabelled')).toBeNull();
  expect(screen.getByRole('radio', { name: 'Hotel' })).toBeChecked();
  expect(screen.getByRole('radio', { name: 'Flight' })).not.toBeChecked();
  for (const label of ['Alone', 'Hotel', 'Flight', 'Visa'])
    fireEvent.press(screen.getByText(label));
  expect(onChange.mock.calls).toEqual([[false], [2], [1]]);
});

test('a size that does not exist fails', () => {
  const error = jest.spyOn(console, 'error').mockImplementation();
  expect(() => render(<ZNKRadioButton size={'huge' as 'large'} />)).toThrow(
    'Unknown RadioButton size: huge',
  );
  error.mockRestore();
});
