/*
 * Checks hints end to end: a real reducer, fake timers, and a window and anchor of known size. A
 * hint polls for its anchor, so the tests call show, advance the clock with pass, and look for the
 * bubble by its accessible name. Dismissing presses the overlay and is remembered in the store,
 * which hasAppeared reads. The anchor's position is shared by all hints of a test and can be
 * changed while one is waiting.
 */
import { setPlatform } from '@host/testing/host';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Dimensions, StyleSheet, Text, View } from 'react-native';
import { Provider } from 'react-redux';
import { combineReducers, createStore } from 'redux';
import { countWindow } from '@/kits/common/overlay/openWindows';
import { isSecondTap } from '@/platform/taps/secondTap';
import { coachmarkReducer } from '@/shared/store/coachmarkReducer';
import type { AppCoachmarkHandle } from './AppCoachmark';
import { CoachmarkComposer, ConnectedCoachmark } from './ConnectedCoachmark';
import { getCoachmarkHasAppeared } from './coachmarkSelectors';

let store = createStore(combineReducers({ coachmark: coachmarkReducer }));
/**
 * Read afresh at each measurement, so a test can move the anchor while a hint is polling.
 */
let anchorTop = 300;

/**
 * The async variant lets promises settle between timers, which a chain of awaited hints needs.
 */
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
/** As a screen reader finds it: all that the bubble says is its name. */
const hint = (key: string) => screen.queryByRole('button', { name: `About ${key}` });
/**
 * Every hint gets the same testID and getByTestId throws on several matches, so this also proves
 * that one overlay is up.
 */
const dismiss = () => fireEvent.press(screen.getByTestId('overlay'));
const hasAppeared = () => getCoachmarkHasAppeared(store.getState());

beforeEach(() => {
  jest.useFakeTimers();
  // Dismissals live in the store; a shared one would keep later tests from showing the same key.
  store = createStore(combineReducers({ coachmark: coachmarkReducer }));
  anchorTop = 300;
  jest
    .spyOn(Dimensions, 'get')
    .mockReturnValue({ width: 400, height: 800, scale: 1, fontScale: 1 });
  jest
    .spyOn(View.prototype, 'measureInWindow')
    .mockImplementation((answer) => answer(40, anchorTop, 60, 100));
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

const renderHints = (...keys: string[]) => {
  const refs = keys.map(() => createRef<AppCoachmarkHandle>());
  render(
    <Provider store={store}>
      {keys.map((key, index) => (
        <ConnectedCoachmark
          key={key}
          coachmarkKey={key}
          coachmarkRef={refs[index]}
          message={`About ${key}`}
          testID="overlay"
        >
          <Text>{key}</Text>
        </ConnectedCoachmark>
      ))}
    </Provider>,
  );
  return refs;
};

/** The edges of the block that stands free on the overlay and holds the message. */
function edgesOfBubble() {
  let node: ReturnType<typeof screen.getByText> | null = screen.getByText('About map', {
    includeHiddenElements: true,
  });
  // Climbs from the text to the first absolutely positioned ancestor. If there is none, the
  // destructuring below throws and the test fails.
  while (node && StyleSheet.flatten(node.props.style)?.position !== 'absolute') node = node.parent;
  const { top, bottom } = StyleSheet.flatten(node?.props.style);
  return { top, bottom };
}

// The window is 800 high and the anchor 100. At top 300 its centre is 350, so the bubble hangs
// below it at 300 + 100 = 400. At 600 the centre is 650, so it stands above, 800 - 600 = 200 from
// the bottom. A centre of exactly 400 still counts as the upper half.
test.each`
  place                  | top    | edges
  ${'in the upper half'} | ${300} | ${{ top: 400 }}
  ${'in the lower half'} | ${600} | ${{ bottom: 200 }}
  ${'in the middle'}     | ${350} | ${{ top: 450 }}
  ${'at the upper edge'} | ${0}   | ${{ top: 100 }}
  ${'at the lower edge'} | ${700} | ${{ bottom: 100 }}
`('the bubble of an anchor $place stands at $edges', async ({ top, edges }) => {
  anchorTop = top;
  const [map] = renderHints('map');
  // Not awaited: the promise stays pending until the hint is dismissed or unmounted.
  map.current?.show();
  await pass(99);
  expect(hint('map')).toBeNull();
  await pass(1);
  expect(edgesOfBubble()).toEqual(edges);
});

test('hints follow one another, wait for their anchor and never come back', async () => {
  const [map, search] = renderHints('map', 'search');
  const finished = jest.fn();
  // The empty ref in the middle must be passed over without halting the sequence.
  const composer = new CoachmarkComposer([map, createRef(), search]);
  composer.show().then(finished);
  await pass(100);
  // Moved before dismissing, so that the next hint finds its anchor just off the screen; 0 is
  // already on it.
  anchorTop = -1;
  dismiss();
  await pass(1000);
  expect(hasAppeared()).toEqual({ map: true });
  expect(hint('search')).toBeNull();

  anchorTop = 0;
  await pass(100);
  await pass(250);
  expect(hint('search')).toBeVisible();
  expect(screen.queryByText('About search')).toBeNull();
  expect(finished).not.toHaveBeenCalled();
  dismiss();
  await pass(16);
  expect(finished).toHaveBeenCalled();

  const { show } = map.current as AppCoachmarkHandle;
  // No timer is advanced here, so a dismissed hint has to resolve without polling.
  await show();
  expect(hint('map')).toBeNull();
});

test.each([
  ['waiting', -1],
  ['showing', 300],
])('nobody waits for a hint that leaves the screen while %s', async (_state, top) => {
  anchorTop = top;
  const [map] = renderHints('map');
  const finished = jest.fn();
  map.current?.show().then(finished);
  await pass(500);
  expect(finished).not.toHaveBeenCalled();
  screen.unmount();
  await pass(100);
  expect(finished).toHaveBeenCalled();
  // A poll that outlived its component would still be counted here.
  expect(jest.getTimerCount()).toBe(0);
  expect(hasAppeared()).toEqual({});
});

test('a hint waits until nothing lies over its anchor', async () => {
  const [map] = renderHints('map');
  const close = countWindow();
  map.current?.show();
  await pass(500);
  expect(hint('map')).toBeNull();
  close();
  await pass(100);
  await pass(250);
  expect(hint('map')).toBeVisible();
});

test('the second tap of a double tap is not meant for the control', async () => {
  const [map] = renderHints('map');
  map.current?.show();
  await pass(100);
  const tap = { pageX: 70, pageY: 350, time: 1000 };
  // Called for the record it leaves: the tap at the anchor's centre, 40 + 60 / 2 and 300 + 100 /
  // 2.
  isSecondTap(tap);
  dismiss();
  await pass(250);
  expect(isSecondTap({ ...tap, time: 1250 })).toBe(true);
});

test('the web build shows the anchor alone', async () => {
  setPlatform('web');
  const [map] = renderHints('map');
  await map.current?.show();
  await pass(1000);
  expect(screen.getByText('map')).toBeVisible();
  expect(hint('map')).toBeNull();
});
