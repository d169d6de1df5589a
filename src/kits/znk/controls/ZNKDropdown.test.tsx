import { drawnStyles } from '@host/testing/drawnStyles';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ZNKComboBox } from './ZNKComboBox';
import { ZNKDropdown } from './ZNKDropdown';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const chevronAngle = () =>
  drawnStyles()
    .flatMap(({ transform }) => (Array.isArray(transform) ? transform : []))
    .find((step) => 'rotate' in step)?.rotate;

describe.each([
  ['a dropdown', ZNKDropdown],
  ['a combo box', ZNKComboBox],
])('%s', (_name, Control) => {
  test('asks its owner for the picker, also while disabled, and can’t be typed into', () => {
    const onPress = jest.fn();
    const control = { label: 'Country', value: 'Fiji', error: 'Not served', onPress };
    const { rerender } = render(<Control {...control} helper="Of residence" />);
    expect(screen.getByRole('button', { name: 'Country, Fiji, Not served' })).toBeTruthy();
    expect(screen.getByText('Not served')).toBeTruthy();
    expect(screen.queryByText('Of residence')).toBeNull();
    expect(screen.getByDisplayValue('Fiji').props.editable).toBe(false);
    fireEvent.press(screen.getByText('Country'));
    rerender(<Control {...control} disabled />);
    fireEvent.press(screen.getByText('Country'));
    expect(onPress.mock.calls).toEqual([[], []]);
  });

  test('turns its chevron to where its picker is, from wherever it stands', () => {
    const { rerender } = render(<Control isVisible />);
    expect(chevronAngle()).toBe('180deg');
    rerender(<Control />);
    act(() => jest.advanceTimersByTime(50));
    const halfway = chevronAngle();
    expect(['0deg', '180deg']).not.toContain(halfway);
    rerender(<Control isVisible />);
    expect(chevronAngle()).toBe(halfway);
    act(() => jest.advanceTimersByTime(250));
    expect(chevronAngle()).toBe('180deg');
  });
});
