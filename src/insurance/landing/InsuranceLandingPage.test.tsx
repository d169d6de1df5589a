import { answerFromSamples } from '@host/testing/answerFromSamples';
import { answerRequests } from '@host/testing/backend';
import { callsTo, host } from '@host/testing/host';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { InsuranceRoot } from '@/insurance/root/InsuranceRoot';
import { ROUTE_INSURANCE } from '@/insurance/root/insuranceRouteNames';
import { navigationService } from '@/shared/navigation/navigationService';
import type { RouteParams } from '@/shared/navigation/types';

const open = (customer = '', exceptions = {}, deepLink = 'quorvanta://insurance') => {
  const sent = answerFromSamples(customer, exceptions);
  const root = render(<InsuranceRoot rootTag={1} deepLink={deepLink} />);
  return { sent, ...root };
};

const getEvents = () => host.events.map((event) => ('properties' in event ? event.properties : {}));

const openedScreens = () =>
  getEvents()
    .filter(({ trackingName }) => trackingName === 'mobileApp.screenView')
    .map(({ source, trackingName, ...screenView }) => screenView);

test('a trip leads to its insurance, an add-on to its own list', async () => {
  const complain = jest.spyOn(console, 'error').mockImplementation();
  open();
  const [trip, addOn] = await screen.findAllByText('See Insurance Options');
  // Two of the trips have the same booking.
  expect(complain.mock.calls.join()).not.toContain('same key');
  fireEvent.press(addOn);
  // Another finger, before the page has changed.
  fireEvent.press(trip);
  await waitFor(() => expect(openedScreens()).toHaveLength(2));
  expect(openedScreens()[1]).toEqual({
    page: 'Insurance/InsuranceSpeedyList',
    param_bookingid: 1180420422,
    param_producttype: 'TRAIN',
    param_channelType: 'with_context',
    param_agentBookingId: 1180420422,
    param_productType: 'TRAIN',
  });
  await waitFor(() =>
    expect(getEvents().map(({ section }) => section)).toContain(
      '{"id":1,"copy":"UPCOMING_TRIP","type":"HORIZONTAL_LIST","index":2,"targetIndex":2}',
    ),
  );
});

test('the plans for a trip open anew, also where those for something else are open below', async () => {
  open('', {}, 'quorvanta://insurance/plan_list/7/PROPERTY');
  await screen.findAllByText('Select');
  act(() => navigationService.push({ routeName: ROUTE_INSURANCE }));
  const [trip] = await screen.findAllByText('See Insurance Options');
  await act(async () => fireEvent.press(trip));
  const state = await navigationService.getStateAsync();
  expect(state?.routes.map(({ params }) => (params as RouteParams)?.agentBookingId)).toEqual([
    '7',
    undefined,
    1180420351,
  ]);
});

test('a guest is asked to log in, and no trips are asked for', async () => {
  host.modules.QVNUserProvider.getLoginState = () => false;
  const { sent } = open();
  fireEvent.press(await screen.findByText('Tap here to log in'));
  expect(callsTo('QVNScreenNavigation', 'navigateToLogin')).toEqual([
    [undefined, undefined, 'Others'],
  ]);
  const help = await screen.findByText('Help Center');
  fireEvent.press(help);
  fireEvent.press(help);
  expect(callsTo('QVNDeeplink', 'openURL')).toEqual([['quorvanta://help/insurance']]);
  await waitFor(() =>
    expect(
      getEvents().filter(({ actionCategory }) => actionCategory === 'help_center_button'),
    ).toHaveLength(1),
  );
  expect(sent.map(({ path }) => path)).not.toContain('/v2/upcomingTrips');
});

test('what fails by itself leaves the rest of the page, and can be tried again', async () => {
  const exceptions: Record<string, number | undefined> = { upcomingTrips: 500, menu: 500 };
  open('no-trips', exceptions);
  await screen.findByText('We’re having trouble loading your trips.');
  expect(screen.queryByText('Help Center')).toBeNull();

  exceptions.upcomingTrips = undefined;
  fireEvent.press(screen.getByText('Retry'));
  await screen.findByText('You have no upcoming trip');
});

test('a page that has failed reports it and loads anew', async () => {
  const exceptions: Record<string, number | undefined> = { getPage: 500 };
  const { unmount } = open('one-trip', exceptions);
  await screen.findByText('Try Again');
  exceptions.getPage = undefined;
  fireEvent.press(await screen.findByText('Try Again'));
  await screen.findByText('Get Your Trips Covered');
  unmount();
  await waitFor(() =>
    expect(
      getEvents()
        .map(({ actionCategory, actionName }) => actionName && [actionCategory, actionName])
        .filter(Boolean),
    ).toEqual([
      ['page', 'error'],
      ['page', 'load'],
      ['back_button', 'click'],
    ]),
  );
});

test.each([{}, { sections: [] }])('an answer of %j is maintenance', async (data) => {
  const sent = answerRequests({ status: 200, data });
  render(<InsuranceRoot rootTag={1} />);
  await screen.findByText(/System is currently under maintenance/);
  expect(sent).toHaveLength(1);
});

test('the trips can be switched off', async () => {
  open('', { getPage: { sections: [{ sectionId: 1 }], enableUpcomingTrip: null } });
  await screen.findByText('My Insurance');
  expect(screen.queryByText('Get Your Trips Covered')).toBeNull();
});
