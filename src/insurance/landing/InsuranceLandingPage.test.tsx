import { answerFromSamples } from '@host/testing/answerFromSamples';
import { answerRequests } from '@host/testing/backend';
import { callsTo, host } from '@host/testing/host';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { InsuranceRoot } from '@/insurance/root/InsuranceRoot';

const open = (customer = '', exceptions = {}) => {
  const sent = answerFromSamples(customer, exceptions);
  const root = render(<InsuranceRoot rootTag={1} deepLink="quorvanta://insurance" />);
  return { sent, ...root };
};

const getEvents = () => host.events.map((event) => ('properties' in event ? event.properties : {}));

const openedScreens = () =>
  getEvents()
    .filter(({ trackingName }) => trackingName === 'mobileApp.screenView')
    .map(({ source, trackingName, ...screenView }) => screenView);

test('a trip leads to its insurance, an add-on to its own list', async () => {
  open();
  const [trip, addOn] = await screen.findAllByText('See Insurance Options');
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

test('a guest is asked to log in, and no trips are asked for', async () => {
  host.modules.QVNUserProvider.getLoginState = () => false;
  const { sent } = open();
  fireEvent.press(await screen.findByText('Tap here to log in'));
  expect(callsTo('QVNScreenNavigation', 'navigateToLogin')).toEqual([
    [undefined, undefined, 'Others'],
  ]);
  fireEvent.press(await screen.findByText('Help Center'));
  expect(callsTo('QVNDeeplink', 'openURL')).toEqual([['quorvanta://help/insurance']]);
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
