import { host } from '@host/testing/host';
import { helpCenterService } from './helpCenterService';

test('a file travels as a form, with what every request carries beside it', async () => {
  const send = jest
    .spyOn(helpCenterService, '_validateAndExecuteFetch')
    .mockResolvedValue({ status: 200, data: { link: 'x' } });
  host.settings.bundleId = 'com.quorvanta.app';
  host.settings.locale = 'th_TH';

  const answer = await helpCenterService.uploadFile('POST', '/upload', { 'data.text': 'a' });
  await helpCenterService.uploadFile('POST', '/upload', {}, { topic: 'x' }, { Accept: 'text' });
  expect(answer.data).toEqual({ link: 'x' });

  const [[first], [second]] = send.mock.calls;
  expect(first).toMatchObject({
    url: 'https://help-center.api.quorvanta.com/th-th/upload',
    headers: { 'content-type': 'multipart/form-data', Accept: '*/*' },
  });
  expect(second.headers).toEqual({ Accept: 'text' });
  const parts = Object.fromEntries(first.data as FormData);
  expect(Object.keys(parts)).toEqual(['data.text', 'main-request']);
  expect(JSON.parse(parts['main-request'] as string)).toMatchObject({ data: {}, context: {} });
  const request = (second.data as FormData).get('main-request') as string;
  expect(JSON.parse(request).data).toEqual({ topic: 'x' });
});
