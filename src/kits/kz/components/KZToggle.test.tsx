import { drawnStyles } from '@host/testing/drawnStyles';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { KZToggle } from './KZToggle';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([true, false])('a focus that a browser shows (%p) has a ring', (isShown) => {
  Object.assign(globalThis, { document: { activeElement: { matches: () => isShown } } });
  render(<KZToggle />);
  const rings = () => drawnStyles().filter(({ borderColor }) => borderColor === '#8be200').length;
  fireEvent(screen.getByRole('switch'), 'focus');
  expect(rings()).toBe(isShown ? 1 : 0);
  fireEvent(screen.getByRole('switch'), 'blur');
  expect(rings()).toBe(0);
  Reflect.deleteProperty(globalThis, 'document');
});

test('the knob moves when the owner agrees', () => {
  const onChange = jest.fn();
  const knob = () => drawnStyles().find(({ width }) => width === 20)?.marginLeft;
  const { rerender } = render(<KZToggle onChange={onChange} />);
  fireEvent.press(screen.getByRole('switch', { checked: false }));
  act(() => jest.advanceTimersByTime(250));
  expect([onChange.mock.calls, knob()]).toEqual([[[true]], 2]);

  rerender(<KZToggle value onChange={onChange} />);
  act(() => jest.advanceTimersByTime(100));
  expect(knob()).toBeCloseTo(10, 0);
  act(() => jest.advanceTimersByTime(150));
  expect(knob()).toBe(18);

  rerender(<KZToggle value disabled onChange={onChange} />);
  fireEvent.press(screen.getByRole('switch', { checked: true }));
  expect(onChange).toHaveBeenCalledTimes(1);
});
