import { drawnStyles } from '@host/testing/drawnStyles';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { CloseIcon } from '@/kits/common/pictures/CloseIcon';
import { KZInputField, type KZInputFieldProps } from './KZInputField';

const open = (props: KZInputFieldProps) => render(<KZInputField testID="field" {...props} />);
const hasRing = () => drawnStyles().some(({ borderWidth }) => borderWidth === 3);

test.each`
  state                  | isEditable
  ${{}}                  | ${true}
  ${{ disabled: true }}  | ${false}
  ${{ editable: false }} | ${false}
`('a field with $state takes the focus: $isEditable', ({ state, isEditable }) => {
  const onFocus = jest.fn();
  const onPress = jest.fn();
  open({
    ...state,
    onFocus,
    buttonInsetType: 'BUTTON_ICON',
    buttonInsetProps: { Icon: CloseIcon, onPress, disabled: false },
  });
  const input = screen.getByTestId('field');
  expect(input.props.editable).toBe(isEditable);
  act(() => input.props.onFocus({}));
  expect(onFocus).toHaveBeenCalledTimes(isEditable ? 1 : 0);
  fireEvent.press(screen.getByRole('button'));
  expect(onPress).toHaveBeenCalledTimes(state.disabled ? 0 : 1);
});

test('the ring shows the focus', () => {
  open({});
  fireEvent(screen.getByTestId('field'), 'focus');
  expect(hasRing()).toBe(true);
  fireEvent(screen.getByTestId('field'), 'blur');
  expect(hasRing()).toBe(false);
});

test('an error takes the place of the caption', () => {
  const { rerender } = open({ caption: 'As in your passport', error: 'Too short' });
  expect(screen.queryByText('As in your passport')).toBeNull();
  expect(screen.getByTestId('field')).toHaveProp('accessibilityHint', 'Too short');
  expect(screen.getByText('Too short')).toHaveStyle({ color: '#d32d55' });
  expect(drawnStyles().some(({ borderColor }) => borderColor === '#ff4581')).toBe(true);
  rerender(<KZInputField caption="As in your passport" error="" />);
  expect(screen.getByText('As in your passport')).toHaveStyle({ color: '#707577' });
  expect(drawnStyles().some(({ borderColor }) => borderColor === '#c1c4c6')).toBe(true);
});

test('a dropdown is pressed as a whole', () => {
  const onDropdownToggle = jest.fn();
  open({ variant: 'DROPDOWN', label: 'Country', value: 'Fiji', onDropdownToggle });
  fireEvent.press(screen.getByTestId('field'));
  fireEvent.press(screen.getByRole('button', { name: 'Country, Fiji' }));
  expect(onDropdownToggle).toHaveBeenCalledTimes(2);
});
