import { callsTo, setPlatform } from '@host/testing/host';
import { openRoot } from '@host/testing/openRoot';
import { act, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, Text } from 'react-native';
import { nativeNavigation } from '@/platform/nativeNavigation';
import { navigationService } from '@/shared/navigation/navigationService';
import { popRoute, pushRoute } from '@/shared/navigation/routeActions';
import type { CompatNavigation, NavigationOptionsArgument } from '@/shared/navigation/types';
import { createLegacyNavigator } from './createLegacyNavigator';

// Cards that still move would outlast their test.
jest.useFakeTimers();
jest.mock('@/shared/navigation/legacyTransitionConfig', () => ({
  legacyTransitionConfig: { animation: 'none' },
}));

let navigation: CompatNavigation;

function TestScreen(props: { navigation: CompatNavigation }) {
  ({ navigation } = props);
  return <Text>{`${navigation.state.routeName} ${navigation.getParam('day', 'any day')}`}</Text>;
}

function Seats(props: { navigation: CompatNavigation }) {
  return <TestScreen {...props} />;
}
Seats.navigationOptions = ({ navigation }: NavigationOptionsArgument) => ({
  title: `Seats on ${navigation.getParam('day')}`,
});

const opening = {
  create: createLegacyNavigator,
  screens: { destination: TestScreen, Seats },
  initialRoute: { routeName: 'destination' },
};

const openScreens = async () =>
  (await navigationService.getStateAsync())?.routes.map(({ name }) => name);

it('hands its screens the navigation object of the older generation', async () => {
  openRoot({ ...opening, perfTraceName: 'Seats' });
  expect(await screen.findByText('destination any day')).toBeVisible();
  expect(callsTo('QVNPerformanceTracer', 'stopTrace')).toEqual([['Seats']]);
  expect(navigation).not.toHaveProperty('isNative');
  expect(navigationService.isNative).toBe(false);

  const events: string[] = [];
  const first = navigation;
  const subscription = first.addListener('willBlur', () => events.push('willBlur'));
  first.addListener('didFocus', () => events.push('didFocus'));
  await act(async () => first.navigate({ routeName: 'Seats', params: { day: 'Monday' } }));
  expect(screen.getByText('Seats on Monday')).toBeVisible();
  await act(async () => navigation.setParams({ day: 'Tuesday' }));
  expect(screen.getByText('Seats on Tuesday')).toBeVisible();
  await act(async () => navigation.setOptions({ title: 'Full' }));
  expect(screen.getByText('Full')).toBeVisible();

  await act(async () => navigation.dispatch(popRoute()));
  (subscription as { remove(): void }).remove();
  await act(async () => first.dispatch(pushRoute({ routeName: 'Seats' })));
  expect(events).toEqual(['willBlur', 'didFocus']);
  expect(await openScreens()).toEqual(['destination', 'Seats']);
});

it('tells a screen that the user has come back to it', async () => {
  const onReenter = jest.fn();
  openRoot(opening);
  await screen.findByText(/destination/);
  const { setParams } = navigation;
  await act(async () => navigation.push('Seats'));
  await act(async () => setParams({ transition: { onReenter } }));
  expect(onReenter).not.toHaveBeenCalled();
  await act(async () => navigation.goBack());
  expect(onReenter).toHaveBeenCalledTimes(1);
});

it('tells the host whether its own gesture may close the view', async () => {
  const enablePopGesture = jest.spyOn(nativeNavigation, 'enablePopGesture');
  const { unmount } = openRoot({ ...opening, rootTag: 5 });
  await screen.findByText(/destination/);
  const focusApp = (isAppFocused: boolean) =>
    act(async () => void DeviceEventEmitter.emit('APP_FOCUS_CHANGED_5', { isAppFocused }));

  await act(async () => navigation.push('Seats'));
  expect(enablePopGesture).toHaveBeenLastCalledWith(true);
  await focusApp(false);
  expect(enablePopGesture).toHaveBeenLastCalledWith(true);
  await focusApp(true);
  expect(enablePopGesture).toHaveBeenLastCalledWith(false);

  unmount();
  expect(DeviceEventEmitter.listenerCount('APP_FOCUS_CHANGED_5')).toBe(0);
  expect(await openScreens()).toBeUndefined();
});

describe('in a browser', () => {
  const entries: unknown[] = [];
  let position = 0;
  const followers = new Set<(event: { state: unknown }) => void>();

  const browser = {
    location: { href: '' },
    history: {
      get state() {
        return entries[position];
      },
      pushState(state: unknown) {
        position += 1;
        entries.splice(position, Infinity, state);
      },
      go(steps: number) {
        position += steps;
        for (const follow of followers) follow({ state: entries[position] });
      },
    },
    addEventListener: (_event: string, follow: () => void) => followers.add(follow),
    removeEventListener: (_event: string, follow: () => void) => followers.delete(follow),
  };

  beforeEach(() => {
    setPlatform('web');
    entries.splice(0, Infinity, null);
    position = 0;
    Object.assign(window, browser);
  });

  it.each([
    ['destination', '/'],
    ['Seats', '/destination'],
  ])('leaves the first screen %s for the page %s', async (routeName, page) => {
    openRoot({ ...opening, initialRoute: { routeName } });
    await screen.findByText(new RegExp(`${routeName} any`));
    await act(async () => navigation.goBack());
    expect(window.location.href).toBe(page);
    expect(callsTo('QVNScreenNavigation', 'finish')).toEqual([]);
  });

  it('keeps the browser’s history in step with the stack, whichever of them goes back', async () => {
    const { unmount } = openRoot(opening);
    await screen.findByText(/destination/);
    await act(async () => navigation.push('Seats'));
    await act(async () => navigation.push('Seats'));
    expect(position).toBe(2);
    await act(async () => navigation.goBack());
    expect(position).toBe(1);
    await act(async () => window.history.go(-1));
    expect(await openScreens()).toEqual(['destination']);
    await act(async () => window.history.go(1));
    expect(position).toBe(0);
    unmount();
    expect(followers.size).toBe(0);
  });

  it('moves only the root in front through the history, which forgets a closed root', async () => {
    const behind = openRoot(opening);
    await behind.findByText(/destination/);
    await act(async () => navigation.push('Seats'));
    const inFront = openRoot({ ...opening, rootTag: 2 });
    await inFront.findByText(/destination/);
    await act(async () => navigation.push('Seats'));
    await act(async () => window.history.go(-1));
    expect(await openScreens()).toEqual(['destination']);
    await act(async () => window.history.go(1));
    expect(position).toBe(1);

    await act(async () => navigation.push('Seats'));
    inFront.unmount();
    expect(position).toBe(1);
    expect(await openScreens()).toEqual(['destination', 'Seats']);
    behind.unmount();
    expect(position).toBe(0);
  });
});
