import { answerFromSamples } from '@host/testing/answerFromSamples';
import { answerRequests } from '@host/testing/backend';
import { host } from '@host/testing/host';
import { render, waitFor } from '@testing-library/react-native';
import { analyticsTracker } from '@/platform/tracking/analyticsTracker';
import { createAppStore } from '@/shared/store/createAppStore';
import { InsuranceRoot } from './InsuranceRoot';
import { insuranceMiddlewares } from './services';

const getVisitId = () =>
  analyticsTracker.getVisitId({ pref: analyticsTracker.INSURANCE_VISIT_ID_KEY });

test.each`
  link                                                                      | isNewVisit
  ${'quorvanta://insurance/life'}                                           | ${true}
  ${'quorvanta://insurance/life?funnel_source=Merchandising.Insurance-top'} | ${false}
  ${'quorvanta://insurance/modal/plan_tnc/5'}                               | ${false}
`('$link begins a new visit: $isNewVisit', async ({ link, isNewVisit }) => {
  const before = await getVisitId();
  answerFromSamples();
  const { unmount } = render(<InsuranceRoot rootTag={1} deepLink={link} />);
  await waitFor(() => expect(host.events[0]).toMatchObject({ name: 'mobileApp.screenView' }));
  unmount();
  expect((await getVisitId()) !== before).toBe(isNewVisit);
});

test('each client asks its own host, and a booking may take two minutes', async () => {
  const sent = answerRequests({ status: 200 });
  const { dispatch } = createAppStore({ middlewares: insuranceMiddlewares });
  const clients = ['insuranceService', 'flightService', 'paymentService', 'stdBookingService'];
  for (const client of clients) {
    await dispatch({ type: 'ASK', fetch: (services) => services[client].fetch('POST', '/v2/x') });
  }
  expect(sent.map(({ url, timeout }) => [url, timeout])).toEqual([
    ['https://insurance.api.quorvanta.com/en-id/v2/x', 10_000],
    ['https://flight-discovery.api.quorvanta.com/en-id/v2/x', 10_000],
    ['https://payment.api.quorvanta.com/en-id/v2/x', 10_000],
    ['https://trip.api.quorvanta.com/en-id/v2/x', 120_000],
  ]);
});
