import { drawnStyles } from '@host/testing/drawnStyles';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { CloseIcon } from '@/kits/common/pictures/CloseIcon';
import { KZButton, type KZButtonProps } from './KZButton';
import { KZButtonIcon } from './KZButtonIcon';
import { KZDotLoader } from './KZDotLoader';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const onPress = jest.fn();
/** In steps, so that what a timer changes can move too. */
function pass(time: number) {
  for (let rest = time; rest > 0; rest -= 50) act(() => jest.advanceTimersByTime(50));
}
const button = () => screen.getByRole('button');
const paint = () => {
  const [, ring, container] = drawnStyles(button());
  return { ring: ring.backgroundColor, ground: container.backgroundColor };
};
const open = (props?: Partial<KZButtonProps>) =>
  render(<KZButton label="Pay" onPress={onPress} {...props} />);

test.each`
  props                                            | height | ground                      | ink          | icon
  ${{}}                                            | ${32}  | ${'rgba(10, 154, 242, 1)'}  | ${'#ffffff'} | ${16}
  ${{ role: 'SECONDARY', size: 'INSET' }}          | ${24}  | ${'rgba(209, 240, 255, 1)'} | ${'#024590'} | ${16}
  ${{ role: 'PAY', size: 'LARGE' }}                | ${48}  | ${'rgba(253, 93, 28, 1)'}   | ${'#ffffff'} | ${24}
  ${{ role: 'other', size: 'other' }}              | ${32}  | ${'rgba(10, 154, 242, 1)'}  | ${'#ffffff'} | ${16}
  ${{ buttonStyle: { height: 40, color: 'red' } }} | ${40}  | ${'rgba(10, 154, 242, 1)'}  | ${'red'}     | ${16}
  ${{ role: 'PAY', disabled: true }}               | ${32}  | ${'rgba(240, 241, 242, 1)'} | ${'#a2a6a8'} | ${16}
`('a button with $props', ({ props, height, ground, ink, icon }) => {
  open({ ...props, TrailingIcon: CloseIcon });
  expect(drawnStyles(button())[2].height).toBe(height);
  expect(paint().ground).toBe(ground);
  expect(screen.getByText('Pay')).toHaveStyle({ color: ink });
  expect(screen.UNSAFE_getByType(CloseIcon).props).toMatchObject({ width: icon, accentColor: ink });
});

test('a busy button shows dots and takes no press', () => {
  open({ loading: true });
  expect(screen.queryByText('Pay')).toBeNull();
  expect(screen.UNSAFE_getByType(KZDotLoader).props.color).toBe('#a2a6a8');
  fireEvent.press(screen.getByRole('button', { name: 'Pay', busy: true }));
  expect(onPress).not.toHaveBeenCalled();
});

test('focus, press and hover show in the ring and on the ground', () => {
  open();
  const still = { ring: 'rgba(0, 0, 0, 0)', ground: 'rgba(10, 154, 242, 1)' };
  const pressed = { ring: 'rgba(10, 154, 242, 1)', ground: 'rgba(0, 113, 206, 1)' };
  const steps: [string, number, object][] = [
    ['focus', 250, { ...still, ring: 'rgba(139, 226, 0, 1)' }],
    ['pressIn', 250, pressed],
    // What a press shows stays for a moment.
    ['pressOut', 150, pressed],
    ['blur', 350, still],
    ['hoverIn', 250, { ...still, ground: pressed.ground }],
    ['hoverOut', 250, still],
  ];
  for (const [event, time, look] of steps) {
    fireEvent(button(), event);
    pass(time);
    expect([event, paint()]).toEqual([event, look]);
  }
});

describe('a countdown', () => {
  const onTimerEnd = jest.fn();
  const countdown = { timerDuration: 3, onTimerEnd };

  test('ends with one press of the button by itself', () => {
    open(countdown);
    pass(2900);
    expect(onPress).not.toHaveBeenCalled();
    onTimerEnd.mockImplementation(() => expect(onPress).not.toHaveBeenCalled());
    pass(5000);
    expect([onTimerEnd, onPress].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
  });

  test('is cut short by a press, which counts once', () => {
    open(countdown);
    pass(1000);
    fireEvent(button(), 'pressIn');
    fireEvent(button(), 'pressOut');
    fireEvent.press(button());
    pass(5000);
    expect([onTimerEnd, onPress].map(({ mock }) => mock.calls.length)).toEqual([0, 1]);
  });

  test('ends with its button, and starts anew with its duration', () => {
    const { rerender, unmount } = open(countdown);
    pass(2000);
    rerender(<KZButton label="Pay" onPress={onPress} timerDuration={4} />);
    pass(3900);
    expect(onPress).not.toHaveBeenCalled();
    unmount();
    pass(5000);
    expect(onPress).not.toHaveBeenCalled();
  });
});

test('an icon button is as wide as it is high', () => {
  const look = { size: 'LARGE', role: 'INVERT' };
  render(<KZButtonIcon Icon={CloseIcon} {...look} onPress={onPress} />);
  expect(screen.root).toHaveStyle({ width: 48 });
  expect(drawnStyles(button())[2].height).toBe(48);
  expect(screen.UNSAFE_getByType(CloseIcon).props).toMatchObject({
    width: 24,
    accentColor: '#d1f0ff',
  });
});
