import { answerFromSamples } from '@host/testing/answerFromSamples';
import { host } from '@host/testing/host';
import { render, waitFor } from '@testing-library/react-native';
import type { BaseZNKService } from '@/platform/requests/BaseZNKService';
import { analyticsTracker } from '@/platform/tracking/analyticsTracker';
import { createAppStore } from '@/shared/store/createAppStore';
import type { FetchAction, ServiceMap } from '@/shared/store/types';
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
  const { dispatch } = createAppStore({ middlewares: insuranceMiddlewares });
  const clients = ['insuranceService', 'flightService', 'paymentService', 'stdBookingService'];
  const look: FetchAction<ServiceMap> = {
    type: 'LOOK',
    fetch: async (services) => ({ data: services }),
  };
  const { data: services } = (await dispatch(look)).result;
  const requests = clients.map((client) =>
    (services[client] as BaseZNKService).constructConfig('POST', '/v2/x'),
  );
  expect(requests.map(({ url, timeout }) => [url, timeout])).toEqual([
    ['https://insurance.api.quorvanta.com/en-id/v2/x', 10_000],
    ['https://flight-discovery.api.quorvanta.com/en-id/v2/x', 10_000],
    ['https://payment.api.quorvanta.com/en-id/v2/x', 10_000],
    ['https://trip.api.quorvanta.com/en-id/v2/x', 120_000],
  ]);
});
