/*
 * Runs the same tests on the checkbox and the radio button, which share their props and their
 * behaviour towards the owner. The tests press or rerender a control, let the fake clock run, and
 * then read the ring's colour and the marks' scales from the drawn styles.
 */
import { drawnStyles } from '@host/testing/drawnStyles';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { KZCheckbox } from './KZCheckbox';
import { KZRadioButton } from './KZRadioButton';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * Lets the ring's and the mark's animations end, so that the tests compare final values. Without
 * `act` the updates made by the timers might not be drawn yet.
 */
const settle = () => act(() => jest.advanceTimersByTime(150));
/**
 * The ring at rest is blue without an error and red with one. When disabled it is grey, even with
 * an error.
 */
const BLUE = 'rgba(0, 113, 206, 1)';
const RED = 'rgba(255, 69, 129, 1)';
const GREY = 'rgba(193, 196, 198, 1)';

describe.each([
  ['checkbox', KZCheckbox],
  ['radio', KZRadioButton],
])('a %s', (role, Control) => {
  const ring = () => drawnStyles().find(({ left }) => left === -3)?.borderColor;
  // A checkbox has two marks and so two scales. The tests take the largest, which is 0 only when
  // no mark shows.
  const scales = () =>
    drawnStyles().flatMap(({ transform }) =>
      Array.isArray(transform) && 'scale' in transform[0] ? transform[0].scale : [],
    );

  test('is changed by its owner alone', () => {
    const onChange = jest.fn();
    const texts = { label: 'Agree', description: 'To all', sideLabel: '5 USD' };
    const control = (value: boolean) => <Control {...texts} value={value} onChange={onChange} />;
    const { rerender } = render(control(false));
    fireEvent.press(screen.getByText('5 USD'));
    settle();
    // The press has asked for `true`, but `value` is still false, so no mark may appear before the
    // owner rerenders.
    expect(Math.max(...scales())).toBe(0);
    rerender(control(true));
    settle();
    expect(Math.max(...scales())).toBe(1);
    fireEvent.press(screen.getByRole(role, { name: 'Agree', checked: true }));
    expect(onChange.mock.calls).toEqual([[true], [false]]);
  });

  test('shows the latest of hover and focus, and no focus after a press', () => {
    render(<Control label="Agree" />);
    // The steps act on one control in turn, so their order matters. `hoverOut` leads to the
    // resting blue though no `blur` has come yet: the earlier focus does not return.
    const steps = [
      ['focus', 'rgba(139, 226, 0, 1)'],
      ['hoverIn', 'rgba(10, 154, 242, 1)'],
      ['hoverOut', BLUE],
      ['blur', BLUE],
      ['focus', 'rgba(139, 226, 0, 1)'],
      ['press', BLUE],
    ];
    for (const [event, color] of steps) {
      fireEvent(screen.getByRole(role), event);
      settle();
      // The event stands beside the colour so that a failure names its step.
      expect([event, ring()]).toEqual([event, color]);
    }
  });

  test.each([
    [false, RED, 'red'],
    [true, GREY, '#a2a6a8'],
  ])('with an error and disabled (%p) has its own colours', (disabled, ringColor, ink) => {
    const onChange = jest.fn();
    render(
      <Control
        value
        error
        disabled={disabled}
        label="Agree"
        customTextColor={{ label: 'red' }}
        onChange={onChange}
      />,
    );
    expect(ring()).toBe(ringColor);
    expect(screen.getByText('Agree')).toHaveStyle({ color: ink });
    fireEvent.press(screen.getByText('Agree'));
    expect(onChange).toHaveBeenCalledTimes(disabled ? 0 : 1);
  });
});
