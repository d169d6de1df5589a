import { callsTo, host } from '@host/testing/host';
import { openRoot } from '@host/testing/openRoot';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useEffect, useState } from 'react';
import { Text, TextInput } from 'react-native';
import { getLanguage } from '@/localisation/i18nFacade';
import { useInitialProperties } from '@/platform/InitialPropertiesProvider';
import { navigationService } from '@/shared/navigation/navigationService';
import type { CompatNavigation } from '@/shared/navigation/types';
import { createRouteMap } from './createRouteMap';

jest.mock('@/booking-form/StandardizedBookingForm', () => {
  const { Text } = jest.requireActual('react-native');
  const StandardizedBookingForm = () => <Text>Booking form</Text>;
  StandardizedBookingForm.navigationOptions = { title: 'Fill In Details' };
  mockLoaded.push('booking form');
  return { default: StandardizedBookingForm };
});
const mockLoaded: string[] = [];

let navigation: CompatNavigation;

function TestScreen(props: { navigation: CompatNavigation }) {
  ({ navigation } = props);
  const { deepLink } = useInitialProperties<{ deepLink: string }>();
  const [note, setNote] = useState('');
  return (
    <>
      <Text>{`${navigation.state.routeName} from ${navigation.getParam('from')}, ${deepLink}`}</Text>
      <TextInput accessibilityLabel="Note" value={note} onChangeText={setNote} />
    </>
  );
}

function Forwarding() {
  useEffect(() => navigationService.push({ routeName: 'Second', params: { from: 'mount' } }), []);
  return null;
}

const opening = {
  screens: { First: TestScreen, Second: TestScreen, Third: TestScreen },
  initialRoute: { routeName: 'First', params: { from: 'link' } },
  deepLink: 'one',
};

/** The routes of the open screens, the first one at the bottom. */
async function openRoutes() {
  const state = await navigationService.getStateAsync();
  return state?.routes.map(({ name, params }) => [name, params]);
}

it('opens the first route with its parameters, which later screens of that route don’t get', async () => {
  openRoot(opening);
  expect(await screen.findByText('First from link, one')).toBeVisible();
  await act(async () => navigationService.push({ routeName: 'First' }));
  expect(screen.getByText('First from undefined, one')).toBeVisible();
});

it('opens the feature’s first screen without parameters when the first route is unknown', async () => {
  openRoot({ ...opening, initialRoute: { routeName: 'Gone', params: { from: 'link' } } });
  expect(await screen.findByText('First from undefined, one')).toBeVisible();
});

it('keeps the open screens and what was typed when the host draws the root again', async () => {
  const { redraw } = openRoot(opening);
  await screen.findByText(/First/);
  await act(async () => navigationService.push({ routeName: 'Second' }));
  fireEvent.changeText(screen.getByLabelText('Note'), 'typed');
  redraw({ deepLink: 'two' });
  expect(screen.getByText('Second from undefined, two')).toBeVisible();
  expect(screen.getByDisplayValue('typed')).toBeVisible();
  expect(await openRoutes()).toHaveLength(2);
});

it('takes what code outside the screens asks for, from the first screen’s mount on', async () => {
  const { recreate } = openRoot({ ...opening, screens: { ...opening.screens, First: Forwarding } });
  expect(await screen.findByText('Second from mount, one')).toBeVisible();
  expect(navigationService.isNative).toBe(true);

  recreate();
  expect(await screen.findByText('Second from mount, one')).toBeVisible();
  await act(async () => navigationService.replace('Third', { from: 'outside' }));
  expect(screen.getByText('Third from outside, one')).toBeVisible();
  expect(await openRoutes()).toHaveLength(2);
});

it('returns to an open screen by its route or its key, and opens another one otherwise', async () => {
  openRoot(opening);
  await screen.findByText(/First/);
  const open = (routeName: string, params: object, key?: string) =>
    act(async () => navigation.navigate({ routeName, params: { ...params }, key }));

  await open('Second', { article: 1 }, 'one');
  await open('Second', { article: 2 }, 'two');
  await open('Third', {});
  expect(await openRoutes()).toEqual([
    ['First', { from: 'link' }],
    ['Second', { article: 1 }],
    ['Second', { article: 2 }],
    ['Third', {}],
  ]);
  await open('Second', { read: true }, 'one');
  expect(await openRoutes()).toEqual([
    ['First', { from: 'link' }],
    ['Second', { article: 1, read: true }],
  ]);
  await open('First', {});
  expect(await openRoutes()).toEqual([['First', { from: 'link' }]]);
});

it('measures the opening of the root and of every further route', async () => {
  openRoot({ ...opening, perfTraceName: 'Help' });
  await screen.findByText(/First/);
  await act(async () => navigationService.push({ routeName: 'Second' }));
  await act(async () => navigationService.replace('First'));
  const traces = host.calls.filter(({ module }) => module === 'QVNPerformanceTracer');
  expect(traces.map(({ method, args }) => [method, ...args])).toEqual([
    ['stopTrace', 'Help'],
    ['startTrace', 'Help - navigate'],
    ['stopTrace', 'Help - navigate'],
    ['startTrace', 'Help'],
    ['stopTrace', 'Help'],
  ]);
});

it('tracks each screen that comes to the front once, with its parameters as flat fields', async () => {
  openRoot(opening);
  await screen.findByText(/First/);
  const params = { spec: { id: 7 }, none: null, count: 2, onDone: () => {} };
  await act(async () => navigationService.push({ routeName: 'Second', params }));
  await act(async () => navigation.setParams({ count: 3 }));
  await act(async () => navigationService.pop());

  const common = { trackingName: 'mobileApp.screenView', source: 'reactNative' };
  expect(host.events.map((event) => 'properties' in event && event.properties)).toEqual([
    { ...common, page: 'First', param_from: 'link' },
    { ...common, page: 'Second', param_spec: '{"id":7}', param_none: 'null', param_count: 2 },
    { ...common, page: 'First', param_from: 'link' },
  ]);
});

it('tracks of a screen that lists its tracked parameters only those', async () => {
  const Form = Object.assign(() => null, { trackedParams: ['product'] });
  const params = { product: 'travel', passport: 'C4827716' };
  openRoot({ ...opening, screens: { Form }, initialRoute: { routeName: 'Form', params } });
  await waitFor(() => expect(host.events).toHaveLength(1));
  const common = { trackingName: 'mobileApp.screenView', source: 'reactNative' };
  expect(host.events).toMatchObject([{ properties: { ...common, param_product: 'travel' } }]);
  expect(JSON.stringify(host.events)).not.toContain('C4827716');
});

it('opens one screen for two quick taps, whoever asks for it', async () => {
  openRoot(opening);
  await screen.findByText(/First/);
  const { push, navigate } = navigation;
  const twice = (open: (tap: number) => void) => act(async () => [1, 2].forEach(open));

  await twice((tap) => push('Second', { tap }));
  await twice((tap) => navigate({ routeName: 'Third', key: `page ${tap}` }));
  await twice(() => navigationService.push({ routeName: 'Second', params: { article: 1 } }));
  expect(await openRoutes()).toEqual([
    ['First', { from: 'link' }],
    ['Second', { tap: 1 }],
    ['Third', undefined],
    ['Second', { article: 1 }],
  ]);

  // Another article, opened by a link in the first one.
  await act(async () => navigation.push('Second', { article: 2 }));
  expect(await openRoutes()).toHaveLength(5);
});

it('reports a screen whose parameters can’t be sent, once', async () => {
  openRoot(opening);
  await screen.findByText(/First/);
  const loop: Record<string, unknown> = {};
  loop.self = loop;
  await act(async () => navigationService.push({ routeName: 'Second', params: { loop } }));
  await act(async () => navigation.setParams({ more: 1 }));
  expect(host.events.slice(1)).toEqual([
    { kind: 'error', message: expect.stringContaining('circular') },
  ]);
});

it('offers the shared routes behind the feature’s own and loads their screens when shown', async () => {
  expect(Object.keys(createRouteMap(opening.screens))).toEqual([
    'First',
    'Second',
    'Third',
    'Core/DEBUG-SETTINGS',
    'StdBookingForm/StandardizedBookingForm',
    'Core/VIDEO-PLAYER',
  ]);
  openRoot(opening);
  await screen.findByText(/First/);
  expect(mockLoaded).toEqual([]);

  await act(async () => navigationService.navigate('StdBookingForm/StandardizedBookingForm'));
  expect(screen.getByText('Booking form')).toBeVisible();
  expect(screen.getByText('Fill In Details')).toBeVisible();
});

it('settles the language and the authorisation anew for each root', async () => {
  host.settings.language = 'id';
  openRoot(opening);
  await screen.findByText(/First/);
  expect(getLanguage()).toBe('id');
  expect(callsTo('QVNAuthorization', 'reset')).toHaveLength(1);
});
