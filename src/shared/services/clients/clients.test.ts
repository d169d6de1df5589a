import { answerRequests } from '@host/testing/backend';
import { setPlatform } from '@host/testing/host';
import { post } from '../post';
import { BookmarkService } from './BookmarkService';
import { contentService } from './contentService';
import { localeService } from './localeService';
import { TripService } from './TripService';
import { userService } from './userService';
import { vacationService } from './vacationService';

const staging = { bundleId: 'com.quorvanta.app.staging' };

test.each`
  service                  | production                                    | inStaging
  ${new BookmarkService()} | ${'https://bookmark.api.quorvanta.com/en-id'} | ${'https://user-content-platform.staging.quorvanta.com/en-id'}
  ${new TripService()}     | ${'https://trip.api.quorvanta.com/en-id'}     | ${'https://trip.staging.quorvanta.com/en-id'}
  ${localeService}         | ${'https://locale.api.quorvanta.com/en-id'}   | ${'https://locale.api.quorvanta.com/en-id'}
  ${contentService}        | ${'https://content.api.quorvanta.com/en-id'}  | ${'https://content.staging.quorvanta.com/en-id'}
  ${userService}           | ${'https://user.api.quorvanta.com'}           | ${'https://user.staging.quorvanta.com/en-id'}
  ${vacationService}       | ${'https://vacation.api.quorvanta.com/en-id'} | ${'https://vacation.staging.quorvanta.com/en-id'}
`('$production answers in production', async ({ service, production, inStaging }) => {
  const sent = answerRequests({ status: 200 });
  await service.fetch('POST', '/path');
  setPlatform('ios', staging);
  await service.fetch('POST', '/path');
  expect(sent.map(({ url }) => url)).toEqual([`${production}/path`, `${inStaging}/path`]);
});

test('a GET has no body and says in a header who asks', async () => {
  const sent = answerRequests({ status: 200 });
  await localeService.fetch('GET', '/v2/holidays');
  expect(sent).toMatchObject([{ method: 'GET', body: undefined }]);
  const record = decodeURIComponent(String(sent[0].headers['x-request-record']));
  expect(JSON.parse(record)).toMatchObject({ context: { qvSession: 'session-19c2' } });
});

test.each`
  url                                               | isTold
  ${'https://content.api.quorvanta.com/form?a=1#b'} | ${true}
  ${'HTTPS://Trip.Staging.Quorvanta.com:443?x=@y'}  | ${true}
  ${'https://content.api.quorvanta.com:8443/form'}  | ${false}
  ${'https://content.api.quorvanta.com.evil.com/'}  | ${false}
  ${'https://evil.com/content.api.quorvanta.com'}   | ${false}
  ${'https://evil.com?@content.api.quorvanta.com'}  | ${false}
  ${'https://quorvanta.com/'}                       | ${false}
`('$url is asked; it learns the session: $isTold', async ({ url, isTold }) => {
  const sent = answerRequests({ status: 200, data: { done: true } });
  expect(await post(url, { answer: 42 })).toEqual({ done: true });
  expect(sent).toMatchObject([{ method: 'POST', url, body: { data: { answer: 42 } } }]);
  const text = JSON.stringify(sent);
  expect([text.includes('session-19c2'), text.includes('waf-51e0')]).toEqual([isTold, isTold]);
});

test.each([
  'http://content.api.quorvanta.com/form',
  'https://content.api.quorvanta.com@evil.com/',
  'https://content.api.quorvanta.com:443@evil.com/',
  'https://user:password@content.api.quorvanta.com/',
  'https://content.api.quorvanta.com\\@evil.com/',
  'https://content.api.quorvanta.com\n.evil.com/',
  'https:evil.com',
  'https://',
  'javascript:alert(1)//https://content.api.quorvanta.com/',
  '//content.api.quorvanta.com/form',
  '/form',
])('%j is refused', async (url) => {
  const sent = answerRequests({ status: 200 });
  await expect(post(url, {})).rejects.toThrow('https');
  expect(sent).toEqual([]);
});
