import { host } from '@host/testing/host';
import { openRoot } from '@host/testing/openRoot';
import { renderScreen } from '@host/testing/render';
import { act, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { AppState, type AppStateStatus, Text } from 'react-native';
import { createFeatureNavigator } from '@/roots/createFeatureNavigator';
import { createLegacyNavigator } from '@/roots/createLegacyNavigator';
import { navigationService } from '@/shared/navigation/navigationService';
import type { NavigationOptions } from '@/shared/navigation/types';
import { withLoginRequired } from './withLoginRequired';
import { withLoginState } from './withLoginState';

// Cards that still move would outlast their test.
jest.mock('@/shared/navigation/legacyTransitionConfig', () => ({
  legacyTransitionConfig: { animation: 'none' },
}));

const load = jest.fn();

function Policies({ isLoggedIn }: { isLoggedIn?: boolean }) {
  useEffect(load, []);
  return <Text>{isLoggedIn ? 'my policies' : 'log in first'}</Text>;
}

let tellAppState: (state: AppStateStatus) => void;

beforeEach(() => {
  jest.useFakeTimers();
  host.settings.loggedIn = false;
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    tellAppState = listener as typeof tellAppState;
    return { remove() {} };
  });
});
afterEach(() => jest.useRealTimers());

/** Leaves the app, where the user logs in or out, and comes back. */
async function comeBack({ loggedIn }: { loggedIn: boolean }) {
  act(() => tellAppState('background'));
  host.settings.loggedIn = loggedIn;
  await act(async () => tellAppState('active'));
}

test.each([
  [undefined, 2],
  [{ shouldRemount: true }, 2],
  [{ shouldRemount: false }, 1],
  [{}, 1],
])(
  'with options %j a login elsewhere makes the screen load %d times in all',
  async (options, times) => {
    renderScreen(withLoginState(options)(Policies));
    screen.getByText('log in first');
    await comeBack({ loggedIn: true });
    screen.getByText('my policies');
    expect(load).toHaveBeenCalledTimes(times);
  },
);

test('a login counts also when an iPhone asks for a face before the application tells of it', async () => {
  renderScreen(withLoginState()(Policies));
  host.settings.loggedIn = true;
  act(() => tellAppState('inactive'));
  await act(async () => tellAppState('active'));
  await act(async () => host.emit('QVN_LOGIN_STATE_CHANGED'));
  screen.getByText('my policies');
  expect(load).toHaveBeenCalledTimes(2);
});

test.each([
  ['native stack', createFeatureNavigator],
  ['card stack', createLegacyNavigator],
])(
  'on the %s a covered screen starts again once for each login, 300 ms after the user is back',
  async (_, create) => {
    const screens = { Policies: withLoginState()(Policies), Next: () => null };
    openRoot({ create, screens, initialRoute: { routeName: 'Policies' } });
    for (const times of [1, 2]) {
      await screen.findByText('log in first');
      await act(async () => navigationService.push({ routeName: 'Next' }));
      await comeBack({ loggedIn: true });
      await act(async () => navigationService.pop());
      act(() => jest.advanceTimersByTime(299));
      expect(load).toHaveBeenCalledTimes(times);
      await act(async () => jest.advanceTimersByTime(1));
      screen.getByText('my policies');
      expect(load).toHaveBeenCalledTimes(times + 1);
      await comeBack({ loggedIn: false });
    }
    // Who has logged out again meanwhile finds what they typed.
    await act(async () => navigationService.push({ routeName: 'Next' }));
    await comeBack({ loggedIn: true });
    await comeBack({ loggedIn: false });
    await act(async () => navigationService.pop());
    await act(async () => jest.advanceTimersByTime(300));
    expect(load).toHaveBeenCalledTimes(3);
  },
);

test('a logout counts at once below another root, a login when that root has closed', async () => {
  host.settings.loggedIn = true;
  const screens = { Policies: withLoginState()(Policies) };
  const open = (rootTag: number) =>
    openRoot({ screens, initialRoute: { routeName: 'Policies' }, rootTag });
  const below = open(1);
  await below.findByText('my policies');
  const above = open(2);
  const tell = (loggedIn: boolean) =>
    act(async () => {
      host.settings.loggedIn = loggedIn;
      host.emit('QVN_LOGIN_STATE_CHANGED');
    });
  await tell(false);
  below.getByText('log in first');
  await tell(true);
  load.mockClear();
  await act(async () => above.unmount());
  expect(load).toHaveBeenCalledTimes(1);
  below.getByText('my policies');
});

const MemberPage = Object.assign(Policies, {
  navigationOptions: { title: 'Policies' } as NavigationOptions,
});

test('a page for members gives way to the prompt as soon as nobody is logged in', async () => {
  host.settings.loggedIn = true;
  renderScreen(withLoginRequired(MemberPage, () => <Text>please log in</Text>));
  screen.getByText('Policies');
  screen.getByText('my policies');

  await comeBack({ loggedIn: false });
  screen.getByText('Member-only Feature');
  screen.getByText('please log in');
  expect(screen.queryByText('Policies')).toBeNull();
  expect(screen.queryByText('my policies')).toBeNull();

  await comeBack({ loggedIn: true });
  screen.getByText('Policies');
  screen.getByText('my policies');
});
