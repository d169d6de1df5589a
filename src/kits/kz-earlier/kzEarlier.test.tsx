/*
 * Nests the earlier edition and the newer kit in one another and checks which one's tokens, theme,
 * banner page and calendar providers take effect. It also pins what the earlier components do in
 * their own way, such as a loading button that keeps its width. Queries such as `getByRole` throw
 * when they find nothing or more than one match, so several of them stand alone as assertions.
 */
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import * as newer from '@/kits/kz';
import * as earlier from '@/kits/kz-earlier';

const doNothing = () => {};
const inDark = { activeTheme: 'dark', setTheme: doNothing } as const;

test('what the edition draws has its colours and type, and what it encloses keeps those around it', () => {
  // The weight is key, text and expected style at once, so a row finds its own element. The dark
  // theme is set for the earlier context alone, which is why the newer text inside the card keeps
  // its dark ink.
  const looks = [
    [earlier, '700', '#f0f1f2'],
    [newer, '900', '#242628'],
  ] as const;
  render(
    <earlier.KZThemeContext value={inDark}>
      <earlier.KZCard testID="card" elevation="BOX">
        {looks.map(([{ KZText }, weight]) => (
          <KZText key={weight} variant="uiLargeEm">
            {weight}
          </KZText>
        ))}
      </earlier.KZCard>
    </earlier.KZThemeContext>,
  );
  for (const [, fontWeight, color] of looks) {
    expect(screen.getByText(fontWeight)).toHaveStyle({ fontWeight, color });
  }
  expect(screen.getByTestId('card')).toHaveStyle({ borderColor: '#242628' });
});

test('the theme has the edition’s own tokens, also in the newer kit’s theme', () => {
  const { result } = renderHook(earlier.useKZTheme, {
    wrapper: ({ children }) => (
      <newer.KZThemeContext value={inDark}>{children}</newer.KZThemeContext>
    ),
  });
  const { activeTheme, KZComponents } = result.current;
  // The dark theme around the hook belongs to the newer context. The earlier one has no provider
  // here and falls back to light.
  expect(activeTheme).toBe('light');
  // A token added to the newer kit raises this count until it is listed among the new keys of
  // `componentTokens`.
  expect(Object.keys(KZComponents)).toHaveLength(197);
  expect(KZComponents.KZUiBtngroupInkSelected).toBe('#024590');
  expect(earlier.KZText.VARIANT).toHaveLength(21);
  for (const variant of earlier.KZText.VARIANT) {
    expect(earlier.KZPrimitives.KZTypography[variant].lineHeight).toBeGreaterThan(0);
  }
  for (const ink of earlier.KZText.INK_VARIANT) expect(KZComponents[ink]).toMatch(/^#/);
});

test('a button that loads is as wide as before, and a long label takes the lines that it needs', () => {
  const button = (props: object) => (
    <earlier.KZButton label="Use this coupon" onPress={doNothing} {...props} />
  );
  render(button({}));
  expect(screen.getByText('Use this coupon').props.numberOfLines).toBeUndefined();
  screen.rerender(button({ loading: true }));
  // The label stays in the layout and is only made invisible, so it goes on giving the button its
  // width.
  expect(screen.getByText('Use this coupon')).toHaveStyle({ opacity: 0 });
  screen.getByRole('button', { busy: true });
});

test('a field begins with its value and then keeps what is typed', () => {
  const onChangeText = jest.fn();
  render(<earlier.KZInputField label="Name" value="Ayu" onChangeText={onChangeText} />);
  fireEvent.changeText(screen.getByDisplayValue('Ayu'), 'Ayu L');
  // Neither the new `value` nor the missing callback changes the text: the field reads `value`
  // only at its start.
  screen.rerender(<earlier.KZInputField label="Name" value="Budi" />);
  screen.getByDisplayValue('Ayu L');
  expect(onChangeText.mock.calls).toEqual([['Ayu L']]);
});

test('a banner has one action and a close button, and a page for each edition', () => {
  jest.useFakeTimers();
  const onAction = jest.fn();
  render(
    <newer.KZNotificationBannerProvider>
      <earlier.KZNotificationBannerProvider />
    </newer.KZNotificationBannerProvider>,
  );
  // Both providers are mounted, so a banner drawn on both pages would make the queries for its
  // buttons fail with two matches.
  const { KZNotificationBannerManager: manager } = earlier;
  const pass = (time: number) => act(() => jest.advanceTimersByTime(time));
  act(() => manager.show({ title: 'Copied', ctaButtonTitle: 'Undo', onAction, duration: 0 }));
  // A duration of 0 keeps the banner open: after a minute its action can still be pressed.
  pass(60_000);
  fireEvent.press(screen.getByRole('button', { name: 'Undo' }));
  pass(700);
  expect(onAction).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Copied')).toBeNull();

  act(() => manager.show({ title: 'Copied', duration: 3 }));
  screen.getByRole('button', { name: 'Close' });
  // The duration counts in seconds: 3 of them make 3000 ms, and another 700 ms let the banner
  // leave, as after the press above.
  pass(3700);
  expect(screen.queryByText('Copied')).toBeNull();
  jest.useRealTimers();
});

test('only the edition’s own providers tell a calendar of single days', () => {
  // The config counts months from 1 and `Date` from 0, so the 8 here and the 7 below are both
  // August.
  const days = (item: string) => ({ 2026: { 8: { 14: { bottom: { item } } } } });
  render(
    <newer.DateConfigProvider value={days('newer')}>
      <earlier.DateConfigProvider value={days('earlier')}>
        <earlier.TodayProvider value={new Date(2026, 7, 12)}>
          <earlier.KZCalendar onChange={doNothing} />
        </earlier.TodayProvider>
      </earlier.DateConfigProvider>
    </newer.DateConfigProvider>,
  );
  screen.getByText('August 2026');
  screen.getByText('earlier');
  expect(screen.queryByText('newer')).toBeNull();
});
