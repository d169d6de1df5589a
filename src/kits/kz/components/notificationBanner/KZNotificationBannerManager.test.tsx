import { moveByScript } from '@host/testing/moveByScript';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import type { BannerOptions } from './createBannerPresenter';
import { KZNotificationBannerManager } from './KZNotificationBannerManager';
import { KZNotificationBannerProvider } from './KZNotificationBannerProvider';

moveByScript();

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));
const show = (options: BannerOptions) => act(() => KZNotificationBannerManager.show(options));

/** Roughly where the card is on its way, and whether it can be seen. */
function card() {
  const { transform, opacity } = StyleSheet.flatten(screen.getByTestId('card').props.style);
  const [{ translateY }, { translateX }] = transform;
  const [x, y] = [translateX, translateY].map((offset) => Math.round(offset / 10) * 10);
  return { x, y, opacity: Math.round(opacity) };
}
const IN_PLACE = { x: 0, y: 0, opacity: 1 };

test('only one provider may be there, and without one no banner shows', () => {
  const log = jest.spyOn(console, 'error').mockImplementation();
  const missing =
    'KZNotificationBannerManager instance is not available, did you forget to render KZNotificationBannerProvider?';
  expect(() => KZNotificationBannerManager.show({ title: 'Paid' })).toThrow(missing);

  const { unmount } = render(<KZNotificationBannerProvider />);
  expect(() => render(<KZNotificationBannerProvider />)).toThrow(
    'Notification Banner instance should be only one instance within one page',
  );
  show({ title: 'Paid' });
  unmount();
  expect(() => KZNotificationBannerManager.close()).toThrow(missing);
  pass(50);
  expect(jest.getTimerCount()).toBe(0);
  log.mockRestore();
});

test.each<[BannerOptions, object, object]>([
  [{}, { x: 950, y: 0, opacity: 1 }, { x: 950, y: 0, opacity: 1 }],
  [
    { slideEnterAnimationPosition: 'TOP', slideExitAnimationPosition: 'BOTTOM' },
    { x: 0, y: -1330, opacity: 1 },
    { x: 0, y: 1530, opacity: 1 },
  ],
  [
    { enterAnimationType: 'FADE', slideExitAnimationPosition: 'LEFT' },
    { x: 0, y: 0, opacity: 0 },
    { x: -750, y: 0, opacity: 1 },
  ],
  [
    { exitAnimationType: 'FADE', translateX: -30 },
    { x: -30, y: 0, opacity: 1 },
    { x: 0, y: 0, opacity: 0 },
  ],
])('with %j it comes from %j and leaves to %j', (options, start, end) => {
  render(<KZNotificationBannerProvider />);
  show({ title: 'Paid', testID: 'card', duration: 2, ...options });
  expect(card()).toEqual(start);
  pass(620);
  expect(card()).toEqual(IN_PLACE);
  pass(1379);
  expect(card()).toEqual(IN_PLACE);
  pass(590);
  expect(card()).toEqual(end);
  pass(40);
  expect(screen.queryByTestId('card')).toBeNull();
});

test('a new banner takes the place of the one before, and leaves when that would have left', () => {
  const ctaLabel = { label: 'Details', onAction: jest.fn() };
  render(<KZNotificationBannerProvider />);
  show({ title: 'Paid', duration: 5, type: 'RED', position: 'BOTTOM_LEFT', ctaLabel });
  pass(3000);
  show({ title: 'Sent', testID: 'card' });
  expect(screen.queryByText('Paid')).toBeNull();
  expect(screen.queryByText('Details')).toBeNull();
  expect(screen.getByText('Sent')).toHaveStyle({ color: '#f0f1f2' });
  expect(card()).toEqual(IN_PLACE);
  pass(2650);
  expect(screen.queryByText('Sent')).toBeNull();
});

test('a banner that comes while another leaves, or after one was closed, has its whole way and time', () => {
  render(<KZNotificationBannerProvider />);
  show({ title: 'Paid', duration: 3 });
  pass(3300);
  show({ title: 'Sent', testID: 'card', duration: 3 });
  pass(2900);
  expect(screen.getByText('Sent')).toBeTruthy();
  expect(card()).toEqual(IN_PLACE);
  act(() => KZNotificationBannerManager.close());
  expect(screen.queryByText('Sent')).toBeNull();
  show({ title: 'Seen', duration: 3 });
  pass(2900);
  expect(screen.getByText('Seen')).toBeTruthy();
});

test.each<[BannerOptions, BannerOptions, number | undefined]>([
  [{ withCloseButton: true, duration: 0 }, { duration: 4 }, 4],
  [{ duration: 4 }, { withCloseButton: true, duration: 0 }, undefined],
  [{ duration: 4 }, { withCloseButton: true, duration: 6 }, 6],
  [{ withCloseButton: true, duration: 4 }, { withCloseButton: true, duration: 4 }, 2],
])('in place of a banner with %j, one with %j stays for %s seconds', (first, second, seconds) => {
  render(<KZNotificationBannerProvider />);
  show({ title: 'Paid', ...first });
  pass(2000);
  show({ title: 'Sent', ...second });
  pass((seconds ?? 60) * 1000 - 100);
  expect(screen.getByText('Sent')).toBeTruthy();
  pass(800);
  expect(screen.queryAllByText('Sent')).toHaveLength(seconds ? 0 : 1);
});

test('of its actions two show; each runs and lets the banner go, unless it shows another', () => {
  const undo = jest.fn();
  const actions = [
    { label: 'Undo', onAction: undo },
    { label: 'Next', onAction: () => KZNotificationBannerManager.show({ title: 'Sent' }) },
    { label: 'Third', onAction: jest.fn() },
  ];
  render(<KZNotificationBannerProvider />);
  show({ title: 'Paid', ctaLabel: actions });
  expect(screen.getAllByRole('button')).toHaveLength(2);
  fireEvent.press(screen.getByRole('button', { name: 'Next' }));
  pass(700);
  expect(screen.getByText('Sent')).toBeTruthy();

  show({ title: 'Paid', ctaLabel: actions[0] });
  fireEvent.press(screen.getByRole('button', { name: 'Undo' }));
  expect(undo).toHaveBeenCalledTimes(1);
  pass(650);
  expect(screen.queryByText('Paid')).toBeNull();
});

test('a close button counts down, and without a time waits for its press', () => {
  render(<KZNotificationBannerProvider />);
  show({ title: 'Paid', withCloseButton: true, duration: 2 });
  pass(2700);
  expect(screen.queryByText('Paid')).toBeNull();

  show({ title: 'Sent', withCloseButton: true, duration: 0 });
  pass(60_000);
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  pass(650);
  expect(screen.queryByText('Sent')).toBeNull();
});
