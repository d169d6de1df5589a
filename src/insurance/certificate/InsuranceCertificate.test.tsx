import { answerFromSamples } from '@host/testing/answerFromSamples';
import { callsTo, host, setPlatform } from '@host/testing/host';
import { renderScreen } from '@host/testing/render';
import Clipboard from '@react-native-clipboard/clipboard';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import {
  ROUTE_INSURANCE_CLAIM_SELECT_BENEFIT,
  ROUTE_INSURANCE_MY_INSURANCE,
  ROUTE_INSURANCE_MY_INSURANCE_RENEWAL,
  ROUTE_INSURANCE_MY_INSURANCE_RENEWAL_PROPERTY,
} from '@/insurance/root/insuranceRouteNames';
import { insuranceMiddlewares } from '@/insurance/root/services';
import type { NavigationProps } from '@/shared/navigation/navigationCompat';
import type { RouteData, RouteParams } from '@/shared/navigation/types';
import { createAppStore } from '@/shared/store/createAppStore';
import { showActionSheet } from './header/showActionSheet';
import { InsuranceCertificate } from './InsuranceCertificate';

jest.mock('./header/showActionSheet', () => ({
  showActionSheet: jest.fn((_title, _choices, choose) => choose(1)),
}));

beforeEach(() => {
  jest.useFakeTimers();
  // The navigator warns of the function that the screen gives to its header.
  jest.spyOn(console, 'warn').mockImplementation();
});
afterEach(() => jest.useRealTimers());

const car = { bookingId: '1180431204', itineraryId: '60071', auth: 'k7' };

let opened: RouteData | undefined;
function NextScreen({ navigation }: NavigationProps) {
  opened = navigation.state;
  return null;
}

function open(params: RouteParams, exceptions?: Parameters<typeof answerFromSamples>[1]) {
  opened = undefined;
  const sent = answerFromSamples('', exceptions);
  renderScreen(InsuranceCertificate, {
    params,
    store: createAppStore({ middlewares: insuranceMiddlewares }),
    screens: {
      [ROUTE_INSURANCE_CLAIM_SELECT_BENEFIT]: NextScreen,
      [ROUTE_INSURANCE_MY_INSURANCE]: NextScreen,
      [ROUTE_INSURANCE_MY_INSURANCE_RENEWAL]: NextScreen,
      [ROUTE_INSURANCE_MY_INSURANCE_RENEWAL_PROPERTY]: NextScreen,
    },
  });
  return sent;
}

const press = (text: string) => fireEvent.press(screen.getByText(text), { nativeEvent: {} });

const events = () =>
  host.events
    .map((event) => ('properties' in event ? event.properties : {}))
    .filter(({ pageName }) => pageName === 'INSURANCE_CERTIFICATE_PAGE')
    .map(({ actionCategory, actionName, actionLabel }) => [
      `${actionCategory} ${actionName}`,
      actionLabel && JSON.parse(String(actionLabel)),
    ]);

test('a booking shows its policies, whose documents open one by one and whose numbers are copied together', async () => {
  open({ bookingIdentifier: { bookingId: '1180420351' } });
  await screen.findByText('Insurance Details');
  screen.getByText('Booking ID 1180420351');
  const document = screen.getByRole('link', { name: 'View, Policy of Mr. Bima Wulandari' });
  fireEvent.press(document);
  fireEvent.press(document);
  fireEvent.press(screen.getByRole('button', { name: '7301040,7301041' }));
  await screen.findByText('Copied to clipboard');
  expect(Clipboard.setString).toHaveBeenCalledWith('7301040,7301041');
  await waitFor(() =>
    expect(events()).toMatchObject([['view_epolicy_button click', { policy_id: '7301041' }]]),
  );
});

test('what the backend says of a policy counts more than what the host says, though it comes first', async () => {
  const own = {
    insurancePlanName: 'Full Cover Plus',
    insuranceMainProduct: { mainProductBookingId: '9' },
  };
  let answerHost = () => {};
  host.modules.QVNItineraryModule.getItineraryWithBookingIdentifier = () =>
    new Promise((resolve) => {
      answerHost = () => resolve(null);
    });
  const sent = open(
    { bookingIdentifier: JSON.stringify(car) },
    { insuranceAddOnsCertificate: { insuranceDetailInfo: own } },
  );
  await waitFor(() => expect(sent).toHaveLength(2));
  act(() => answerHost());
  await screen.findByText('Full Cover Plus');
  screen.getByText('Insured Car');
  screen.getByText('Booking ID 9');
  await waitFor(() =>
    expect(events()).toMatchObject([['page load', { agent_booking_id: '9' }], {}]),
  );
});

test.each([
  [{ bookingIdentifier: { ...car, productMappingId: null } }, ROUTE_INSURANCE_MY_INSURANCE_RENEWAL],
  [{ insuranceBookingItemId: '60072' }, ROUTE_INSURANCE_MY_INSURANCE_RENEWAL_PROPERTY],
])('the policy of %j is renewed at %s', async (params, routeName) => {
  open(params);
  await screen.findByText('Renew Policy');
  press('Renew Policy');
  await waitFor(() => expect(opened).toMatchObject({ routeName, params }));
});

test.each([
  { links: {}, opens: ROUTE_INSURANCE_CLAIM_SELECT_BENEFIT },
  { links: { proceedClaimLink: 'https://zidov.example' }, opens: 'https://zidov.example' },
  {
    links: { proceedClaimLink: 'https://zidov.example', proceedClaimType: 'WEBVIEW' },
    opens: 'Claim Form',
  },
])('with $links a claim begins at $opens', async ({ links, opens }) => {
  const insuranceDetailInfo = { isClaimable: true, disclaimers: null, ...links };
  host.modules.QVNItineraryModule.getItineraryWithBookingIdentifier = async () => ({
    itineraryId: '31',
    cardDetailInfo: { insuranceDetailInfo },
  });
  open({ bookingIdentifier: { bookingId: opens } });
  await screen.findByText('Submit Claim');
  press('Submit Claim');
  await waitFor(() =>
    expect([
      opened?.routeName,
      ...callsTo('QVNDeeplink', 'openURL').flat(),
      screen.queryByText('Claim Form')?.props.children,
    ]).toContain(opens),
  );
  if (opened) expect(opened.params).toMatchObject({ insuranceBookingItemId: '31' });
});

test('a mail that isn’t sent says why, and the next one goes', async () => {
  const sent = open({ bookingIdentifier: car });
  await screen.findByText('Resend E-Certificate');
  press('Resend E-Certificate');
  press('SEND');
  press('SEND');
  await screen.findByText(/^Your mailbox is full/);
  press('SEND');
  await screen.findByText('Your certificate is on its way.');
  await waitFor(() => expect(screen.queryByText('SEND')).toBeNull());
  expect(sent.filter(({ path }) => path.endsWith('resendPolicy'))).toEqual([
    { path: '/v2/myPolicy/resendPolicy', body: { insuranceBookingItemId: '60071' } },
    { path: '/v2/myPolicy/resendPolicy', body: { insuranceBookingItemId: '60071' } },
  ]);
});

test('a booking that can’t be read is a failure, and is asked for again with its renewal', async () => {
  open({ bookingIdentifier: 'no record' });
  await screen.findByText('Try Again');
  screen.unmount();

  const { QVNItineraryModule: module } = host.modules;
  const request = module.requestItineraryWithBookingIdentifier;
  module.requestItineraryWithBookingIdentifier = () => Promise.reject(new Error());
  const exceptions = { renewalChecking: 500 as number | undefined };
  open({ bookingIdentifier: { bookingId: '1180431519', itineraryId: '60073' } }, exceptions);
  await screen.findByText('Try Again');
  module.requestItineraryWithBookingIdentifier = request;
  exceptions.renewalChecking = undefined;
  press('Try Again');
  await screen.findByText('Renew Policy');
});

test('who comes back from the insurer is told once that the claim has arrived', async () => {
  open({ insuranceBookingItemId: '60076', provider: 'lintas', success: '1' });
  await screen.findByText('Claim Submitted!');
  press('Check Claim Status');
  await waitFor(() =>
    expect(opened).toMatchObject({
      routeName: ROUTE_INSURANCE_MY_INSURANCE,
      params: { initialPage: 1 },
    }),
  );
  const claimed = { policy_id: '7301188', agent_booking_id: '1180420517' };
  await waitFor(() =>
    expect(events().slice(2)).toMatchObject([
      ['claim_update_snackbar load', claimed],
      ['claim_list_snackbar_button click', claimed],
    ]),
  );
});

test('the header shares a picture, and says when there is none', async () => {
  host.modules.QVNItineraryModule.shareAsScreenshot = () => Promise.reject(new Error());
  open({ bookingIdentifier: car });
  fireEvent.press(await screen.findByRole('button', { name: 'Send as Screenshot' }));
  await screen.findByText(/^Sorry, something went wrong/);

  screen.unmount();
  setPlatform('android');
  open({ bookingIdentifier: car });
  fireEvent.press(await screen.findByRole('button', { name: 'Send as Screenshot' }));
  await screen.findByText('Send as Screenshot');
  expect(showActionSheet).toHaveBeenCalledTimes(1);
});
