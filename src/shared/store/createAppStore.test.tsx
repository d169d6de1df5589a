import { createAsyncStorage } from '@react-native-async-storage/async-storage';
import { clearAllMockStorages } from '@react-native-async-storage/async-storage/jest';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { StrictMode } from 'react';
import { Text } from 'react-native';
import { Provider, useDispatch } from 'react-redux';
import { actionSetCoachmarkHasAppeared } from './coachmarkAction';
import { createAppStore } from './createAppStore';
import { actionSetNavigationCache } from './debugSettingAction';
import { PersistedStateGate } from './PersistedStateGate';
import { getIsPersisted } from './persistStateSelectors';
import { loadSlices } from './sliceStorage';
import type { AppStoreOptions } from './types';
import { useAppStore } from './useAppStore';

const storage = () => createAsyncStorage('quorvanta-screens');
/** Long enough for the storage to answer, too short for a gathered write. */
const settle = () => jest.advanceTimersByTimeAsync(1);
const afterWriting = () => jest.advanceTimersByTimeAsync(100);

/** The application starts anew, with nothing but what is stored. */
const restart = loadSlices;

beforeEach(async () => {
  clearAllMockStorages();
  await restart();
  jest.useFakeTimers();
});
afterEach(async () => {
  // The storage gives its next turn only when the last one is over.
  await jest.runAllTimersAsync();
  jest.useRealTimers();
});

async function openStore(options?: AppStoreOptions) {
  const store = createAppStore(options);
  await settle();
  return store;
}

const coachmarks = async () => JSON.parse((await storage().getItem('coachmark')) ?? 'null');

test('a store starts with the common slices and is open once nothing was found stored', async () => {
  const store = createAppStore();
  expect(Object.keys(store.getState())).toEqual([
    'Core/Persist',
    'coachmark',
    'stdBooking',
    'debugSetting',
  ]);
  expect(getIsPersisted(store.getState())).toBe(false);
  await settle();
  expect(getIsPersisted(store.getState())).toBe(true);
});

test('slices come back after a restart, and no others do', async () => {
  const notes = (state = 'none', action: { type: string; note?: string }) => action.note ?? state;
  const options = { reducers: { kept: notes, lost: notes }, persistReducerKeys: ['kept'] };
  const store = await openStore(options);
  store.dispatch({ type: 'NOTE', note: 'window seat' });
  store.dispatch(actionSetNavigationCache());
  store.dispatch(actionSetCoachmarkHasAppeared('bookmark'));
  await afterWriting();

  await restart();
  expect((await openStore(options)).getState()).toMatchObject({
    coachmark: { hasAppeared: { bookmark: true } },
    debugSetting: { enableNavigationCache: true },
    kept: 'window seat',
    lost: 'none',
  });
});

test.each(['{"enableNav', 'null', '[]', '{"enableNavigationCache":"on"}', '{}'])(
  'a slice stored as %s starts anew, alone',
  async (damaged) => {
    await storage().setMany({ debugSetting: damaged, coachmark: '{"hasAppeared":{"a":true}}' });
    await restart();
    const store = await openStore();
    expect(store.getState()).toMatchObject({
      coachmark: { hasAppeared: { a: true } },
      debugSetting: { enableNavigationCache: false },
    });
  },
);

test('what is dispatched while the stored slices are read stays, and is kept', async () => {
  await storage().setItem('coachmark', '{"hasAppeared":{"old":true}}');
  restart();
  const store = createAppStore();
  store.dispatch(actionSetCoachmarkHasAppeared('new'));
  await settle();
  const both = { hasAppeared: { old: true, new: true } };
  expect(store.getState().coachmark).toEqual(both);
  await afterWriting();
  expect(await coachmarks()).toEqual(both);
});

test('roots that are open together keep the hints and settings of one another', async () => {
  const [first, second] = [await openStore(), await openStore()];
  // As another browser tab does.
  await storage().setItem('coachmark', '{"hasAppeared":{"other":true}}');
  first.dispatch(actionSetCoachmarkHasAppeared('first'));
  first.dispatch(actionSetNavigationCache());
  second.dispatch(actionSetCoachmarkHasAppeared('second'));
  await afterWriting();
  first.dispatch(actionSetCoachmarkHasAppeared('third'));
  first.stopPersisting();

  // Opened at once, before the first root's last write can have ended.
  expect((await openStore()).getState()).toMatchObject({
    coachmark: { hasAppeared: { other: true, first: true, second: true, third: true } },
    debugSetting: { enableNavigationCache: true },
  });
});

test.each([
  ['fails', () => Promise.reject(new Error('disk'))],
  ['never answers', () => new Promise<never>(() => {})],
])('a storage that %s keeps no root closed', async (_, getMany) => {
  jest.spyOn(storage(), 'getMany').mockImplementation(getMany);
  restart();
  const store = createAppStore();
  store.dispatch(actionSetCoachmarkHasAppeared('seen'));
  await jest.advanceTimersByTimeAsync(2000);
  expect(getIsPersisted(store.getState())).toBe(true);
  expect(store.getState().coachmark).toEqual({ hasAppeared: { seen: true } });
});

test('a root that opens after the start does not wait for the storage', async () => {
  jest.spyOn(storage(), 'getMany').mockImplementation(() => new Promise(() => {}));
  expect(getIsPersisted((await openStore()).getState())).toBe(true);
});

function Hint({ name }: { name: string }) {
  const dispatch = useDispatch();
  return <Text onPress={() => dispatch(actionSetCoachmarkHasAppeared(name))}>{name}</Text>;
}

function Root() {
  return (
    <Provider store={useAppStore(createAppStore)}>
      <PersistedStateGate>
        <Hint name="early" />
        <Hint name="late" />
      </PersistedStateGate>
    </Provider>
  );
}

test('a root shows its screens when its store is restored, and saves as it closes', async () => {
  const root = render(<Root />, { wrapper: StrictMode });
  expect(screen.queryByText('early')).toBeNull();
  await act(settle);

  fireEvent.press(screen.getByText('early'));
  await act(afterWriting);
  expect(await coachmarks()).toEqual({ hasAppeared: { early: true } });

  fireEvent.press(screen.getByText('late'));
  root.unmount();
  await settle();
  expect(await coachmarks()).toEqual({ hasAppeared: { early: true, late: true } });
  expect(jest.getTimerCount()).toBe(0);
});
