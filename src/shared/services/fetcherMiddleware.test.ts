import { applyMiddleware, legacy_createStore as createStore } from 'redux';
import { createFetcherMiddleware } from '@/platform/requests/createFetcherMiddleware';
import { createAppStore } from '@/shared/store/createAppStore';
import type { FetchAction, ServiceMap } from '@/shared/store/types';
import { TripService } from './clients/TripService';

const baseNames = [
  'bookmarkService',
  'customUrlService',
  'stdBookingService',
  'localeService',
  'contentService',
  'userService',
  'vacationService',
];

const lookAtServices: FetchAction<ServiceMap> = {
  type: 'LOOK',
  fetch: async (services) => ({ data: services }),
};

test('an action reaches the clients of its root and the common ones, and no other root does', async () => {
  class LongTripService extends TripService {}
  const rootMiddleware = createFetcherMiddleware({
    insuranceService: () => new TripService(),
    stdBookingService: () => new LongTripService(),
  });
  const rootStore = createAppStore({ middlewares: [rootMiddleware] });
  const plainStore = createAppStore();

  const { data: services } = (await rootStore.dispatch(lookAtServices)).result;
  expect(Object.keys(services)).toEqual([...baseNames, 'insuranceService']);
  expect(services.stdBookingService).toBeInstanceOf(LongTripService);

  const { data: plainServices } = (await plainStore.dispatch(lookAtServices)).result;
  expect(Object.keys(plainServices)).toEqual(baseNames);
  expect(plainServices.stdBookingService).not.toBeInstanceOf(LongTripService);
});

test('each dispatch settles as its own request does, and leaves the state alone', async () => {
  const reducer = jest.fn((state = 'untouched') => state);
  const store = createStore(reducer, applyMiddleware(createFetcherMiddleware({})));
  reducer.mockClear();
  const refusal = { response: { status: 404 } };
  const outcomes = await Promise.allSettled(
    [async () => 'answer', () => Promise.reject(refusal)].map((fetch) =>
      store.dispatch({ type: 'FETCH', fetch }),
    ),
  );
  expect(outcomes).toEqual([
    { status: 'fulfilled', value: { result: 'answer' } },
    { status: 'rejected', reason: refusal },
  ]);
  expect(reducer).not.toHaveBeenCalled();
});
