import { drawnStyles } from '@host/testing/drawnStyles';
import { setPlatform } from '@host/testing/host';
import { fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { StyleSheet, Text } from 'react-native';
import { R } from '../theme/R';
import { ThemeProvider } from '../theme/ThemeContext';
import { ThemeDark } from '../theme/themeColorSets';
import { getButtonStyle } from './buttonStyle';
import { ZNKButton } from './ZNKButton';

const presetOf = (variant: string, options = {}) =>
  renderHook(() => getButtonStyle(variant), options).result.current;

test('in the light theme a variant looks like the fixed preset of its name', () => {
  const fixed: Record<string, unknown> = R.style;
  const compared = Object.values(ZNKButton.VARIANT).filter((variant) => {
    const name = `-${variant}`.replace(/-(.)/g, (_, letter) => letter.toUpperCase());
    const preset = fixed[`button${name}`];
    if (preset) expect([variant, presetOf(variant)]).toEqual([variant, preset]);
    return preset;
  });
  expect(compared).toHaveLength(16);
  expect(presetOf('no-such-variant')).toEqual(R.style.buttonPrimary);
});

test.each`
  variant                          | active                     | border
  ${'outline-primary'}             | ${ThemeDark.tintPrimary}   | ${['#0194f3cc', '#CDD0D1cc']}
  ${'outline-main-cta'}            | ${ThemeDark.accentPrimary} | ${['#FF5E1Fcc', '#CDD0D1cc']}
  ${'outline-destructive-primary'} | ${'#F4555A'}               | ${['#F4555Acc', '#CDD0D1cc']}
  ${'outline-black'}               | ${'#F2F3F3'}               | ${['#F2F3F3cc', '#687176cc']}
  ${'floating'}                    | ${ThemeDark.tintPrimary}   | ${['transparent', 'transparent']}
`('$variant follows the dark theme', ({ variant, active, border }) => {
  const wrapper = ({ children }: { children: React.ReactNode }) => (
    <ThemeProvider value={ThemeDark}>{children}</ThemeProvider>
  );
  const { textColors, borderColors } = presetOf(variant, { wrapper });
  expect(textColors.active).toBe(active);
  expect([borderColors.active, borderColors.disabled]).toEqual(border);
});

const Star = ({ style }: { style?: object }) => <Text style={style}>*</Text>;

test('a busy button keeps its look and its size, and takes no press', () => {
  const onPress = jest.fn();
  const button = (loading: boolean) => (
    <ZNKButton.IconEnd Icon={Star} text="Pay" size="large" loading={loading} onPress={onPress} />
  );
  const { rerender } = render(button(false));
  const look = screen.getByRole('button', { name: 'Pay' }).props.style;
  expect(screen.getByText('Pay')).toHaveStyle({
    fontSize: 20,
    lineHeight: 32,
    fontWeight: '600',
    textAlign: 'center',
    marginLeft: 0,
    marginRight: 8,
  });
  fireEvent.press(screen.getByText('Pay'));

  rerender(button(true));
  const busy = screen.getByRole('button', { name: 'Pay', disabled: true });
  expect(StyleSheet.flatten(busy.props.style)).toEqual(StyleSheet.flatten(look));
  expect(screen.getByText('Pay', { includeHiddenElements: true })).toHaveStyle({ opacity: 0 });
  expect(screen.getByText('*', { includeHiddenElements: true })).toHaveStyle({ opacity: 0 });
  fireEvent.press(busy);
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('a caller’s preset shows its colour for each state', () => {
  const colors = { active: 'green', pressed: 'lime', disabled: 'grey' };
  const buttonStyle = { buttonColors: colors, borderColors: colors, containerStyle: {} };
  const button = (disabled: boolean) => (
    <ZNKButton text="Pay" buttonStyle={buttonStyle} disabled={disabled} />
  );
  const { rerender } = render(button(false));
  const surface = () => screen.getByRole('button');
  expect(surface()).toHaveStyle({ backgroundColor: 'green' });
  fireEvent(surface(), 'pressIn');
  expect(surface()).toHaveStyle({ backgroundColor: 'lime' });
  fireEvent(surface(), 'pressOut');
  expect(screen.getByText('Pay')).toHaveStyle({ color: '#FFFFFF' });

  rerender(button(true));
  expect(surface()).toHaveStyle({ backgroundColor: 'grey' });
  expect(screen.getByText('Pay')).toHaveStyle({ color: '#CDD0D1' });
});

test('in a browser a ring shows where the keyboard is', () => {
  setPlatform('web');
  render(<ZNKButton text="Pay" />);
  const button = screen.getByRole('button');
  const isRingShown = () =>
    screen.UNSAFE_root.findAll(
      (part) =>
        typeof part.type === 'string' &&
        StyleSheet.flatten(part.props.style)?.borderColor === '#0194f380',
    ).length === 1;

  const steps: [string, object, boolean][] = [
    ['focus', {}, true],
    ['pressIn', {}, false],
    ['pressOut', { key: 'Shift' }, false],
    ['pressOut', { key: 'Enter' }, true],
    ['blur', {}, false],
    ['pressOut', { key: ' ' }, true],
  ];
  for (const [event, data, isShown] of steps) {
    fireEvent(button, event, data);
    expect([event, isRingShown()]).toEqual([event, isShown]);
  }
});

test.each`
  variant               | radius
  ${'primary'}          | ${8}
  ${'text'}             | ${0}
  ${'circular-primary'} | ${24}
`('the ring around a $variant button has corners of $radius', ({ variant, radius }) => {
  setPlatform('web');
  render(<ZNKButton text="Pay" variant={variant} />);
  fireEvent(screen.getByRole('button'), 'focus');
  expect(drawnStyles().find((style) => style.borderColor === '#0194f380')).toMatchObject({
    borderRadius: radius,
  });
});

test.each`
  props                                                         | name
  ${{ text: 'Pay', label: 'x', accessibilityLabel: 'Pay now' }} | ${'Pay now'}
  ${{ text: 'Pay', label: 'x' }}                                | ${'Pay'}
  ${{ label: 'Next picture' }}                                  | ${'Next picture'}
  ${{ smartKey: 'Continue' }}                                   | ${'Continue'}
`('$props is read as "$name"', ({ props, name }) => {
  render(<ZNKButton.Icon Icon={Star} {...props} />);
  expect(screen.getByRole('button', { name })).toBeTruthy();
  expect(screen.queryByText('x')).toBeNull();
});

test('a size that does not exist fails', () => {
  const error = jest.spyOn(console, 'error').mockImplementation();
  expect(() => render(<ZNKButton text="Pay" size={'huge' as 'large'} />)).toThrow(
    'Invalid button size huge',
  );
  error.mockRestore();
});
