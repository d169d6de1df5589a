import { host } from '@host/testing/host';
import { analyticsTracker } from './analyticsTracker';
import { TrackerBase } from './TrackerBase';

test('events wait for the next sync, other records leave at once', () => {
  const payload = { page: 'first' };
  analyticsTracker.track('a', payload);
  payload.page = 'second';
  analyticsTracker.track('b', payload);
  analyticsTracker.trackSegment('table', { page: 'third' });
  expect(host.events).toEqual([{ kind: 'segment', table: 'table', properties: { page: 'third' } }]);

  analyticsTracker.sync();
  analyticsTracker.sync();
  expect(host.events.slice(1)).toEqual([
    { kind: 'event', name: 'a', properties: { page: 'first' } },
    { kind: 'event', name: 'b', properties: { page: 'second' } },
  ]);
});

test('a visit keeps its id until it is renewed', async () => {
  const pref = analyticsTracker.INSURANCE_VISIT_ID_KEY;
  const first = await analyticsTracker.getVisitId({ pref });
  expect(await analyticsTracker.getVisitId({ pref })).toBe(first);
  expect(await analyticsTracker.getVisitId({ pref: 'another' })).not.toBe(first);

  const renewed = await analyticsTracker.getVisitId({ pref, renew: true });
  expect(renewed).not.toBe(first);
  expect(await analyticsTracker.getVisitId({ pref })).toBe(renewed);
});

const link = 'quorvanta://pay?id=1&auth=k7';
const json = '{"id":1,"auth":"k7","more":"{\\"payAuth\\":\\"k7\\"}"}';

test.each([
  [{ auth: 'k7', page: 'author' }, { page: 'author' }],
  [{ param_auth: 'k7', list: [{ payAuth: 'k7', id: 1 }] }, { list: [{ id: 1 }] }],
  [{ json }, { json: '{"id":1,"more":"{}"}' }],
  [{ link }, { link: 'quorvanta://pay?id=1&' }],
  [
    { link: `quorvanta://x?data=${encodeURIComponent(json)}&b=%` },
    { link: `quorvanta://x?data=${encodeURIComponent('{"id":1,"more":"{}"}')}&b=%` },
  ],
])('what authorises is in no record: %j', (payload, properties) => {
  analyticsTracker.trackSegment('table', payload);
  expect(host.events).toEqual([{ kind: 'segment', table: 'table', properties }]);
});

test('a host that refuses records disturbs no screen', () => {
  jest.spyOn(console, 'warn').mockImplementation();
  host.onCall = () => {
    throw new Error('Tracking is off');
  };
  analyticsTracker.trackError('x');
  TrackerBase.track({ trackingName: 'x' });
  expect(host.events).toEqual([]);
});

test.each`
  payload                                              | name
  ${{ trackingName: 'mobileApp.view', pageName: 'p' }} | ${'mobileApp.view'}
  ${{ trackingName: '', eventName: 'LOAD' }}           | ${'LOAD'}
  ${{ eventAction: 'click', pageName: 'PROMO_LIST' }}  | ${'click'}
  ${{}}                                                | ${''}
`('the record $payload goes by the name "$name"', ({ payload, name }) => {
  TrackerBase.track(payload);
  expect(host.events).toEqual([{ kind: 'event', name, properties: payload }]);
});
