import { drawnStyles } from '@host/testing/drawnStyles';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { processColor } from 'react-native';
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
/** The part that holds the label, and before it, once the button has been touched, its ring. */
const getParts = () => {
  const styles = drawnStyles(button());
  const place = styles.findIndex(({ height }) => height !== undefined);
  return { ground: styles[place], ring: styles[place - 1] };
};
const paint = () => {
  const { ground, ring } = getParts();
  return [ground, ring].map(({ backgroundColor = 'transparent' }) => processColor(backgroundColor));
};
const open = (props?: Partial<KZButtonProps>) =>
  render(<KZButton label="Pay" onPress={onPress} {...props} />);

test.each`
  props                                            | height | ground       | ink          | icon
  ${{}}                                            | ${32}  | ${'#0a9af2'} | ${'#ffffff'} | ${16}
  ${{ role: 'SECONDARY', size: 'INSET' }}          | ${24}  | ${'#d1f0ff'} | ${'#024590'} | ${16}
  ${{ role: 'PAY', size: 'LARGE' }}                | ${48}  | ${'#fd5d1c'} | ${'#ffffff'} | ${24}
  ${{ role: 'other', size: 'other' }}              | ${32}  | ${'#0a9af2'} | ${'#ffffff'} | ${16}
  ${{ buttonStyle: { height: 40, color: 'red' } }} | ${40}  | ${'#0a9af2'} | ${'red'}     | ${16}
  ${{ role: 'PAY', disabled: true }}               | ${32}  | ${'#f0f1f2'} | ${'#a2a6a8'} | ${16}
`('a button with $props', ({ props, height, ground, ink, icon }) => {
  open({ ...props, TrailingIcon: CloseIcon });
  expect(getParts().ground.height).toBe(height);
  expect(getParts().ground.backgroundColor).toBe(ground);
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
  const steps: [string, number, ground: string, ring: string][] = [
    ['focus', 250, '#0a9af2', '#8be200'],
    ['pressIn', 250, '#0071ce', '#0a9af2'],
    // What a press shows stays for a moment.
    ['pressOut', 150, '#0071ce', '#0a9af2'],
    ['blur', 350, '#0a9af2', 'transparent'],
    ['hoverIn', 250, '#0071ce', 'transparent'],
    ['hoverOut', 250, '#0a9af2', 'transparent'],
  ];
  for (const [event, time, ...colors] of steps) {
    fireEvent(button(), event);
    pass(time);
    expect([event, paint()]).toEqual([event, colors.map((color) => processColor(color))]);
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
  expect(getParts().ground.height).toBe(48);
  expect(screen.UNSAFE_getByType(CloseIcon).props).toMatchObject({
    width: 24,
    accentColor: '#d1f0ff',
  });
});
