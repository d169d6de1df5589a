/*
 * Checks how an upload is put together: address, headers and form fields. The sending step is
 * replaced by a mock, so the finished request can be read from its calls while the code that
 * builds it still runs.
 */
import { host } from '@host/testing/host';
import { helpCenterService } from './helpCenterService';

test('a file travels as a form, with what every request carries beside it', async () => {
  const send = jest
    .spyOn(helpCenterService, '_validateAndExecuteFetch')
    .mockResolvedValue({ status: 200, data: { link: 'x' } });
  // Set before the uploads because the address depends on it: 'th_TH' becomes 'th-th' in the path.
  host.settings.bundleId = 'com.quorvanta.app';
  host.settings.locale = 'th_TH';

  const answer = await helpCenterService.uploadFile('POST', '/upload', { 'data.text': 'a' });
  // The fourth argument becomes the `data` of the main request; the fifth replaces the default
  // headers altogether instead of adding to them.
  await helpCenterService.uploadFile('POST', '/upload', {}, { topic: 'x' }, { Accept: 'text' });
  expect(answer.data).toEqual({ link: 'x' });

  const [[first], [second]] = send.mock.calls;
  expect(first).toMatchObject({
    url: 'https://help-center.api.quorvanta.com/th-th/upload',
    headers: { 'content-type': 'multipart/form-data', Accept: '*/*' },
  });
  expect(second.headers).toEqual({ Accept: 'text' });
  const fieldOf = ({ data }: typeof first, name: string) => (data as FormData).getAll(name)[0];
  expect(fieldOf(first, 'data.text')).toBe('a');
  // The main request travels as JSON text in a form field of its own, so it has to be parsed
  // before comparing.
  const record = JSON.parse(fieldOf(first, 'main-request') as string);
  expect(record).toMatchObject({ data: {}, context: {} });
  const request = JSON.parse(fieldOf(second, 'main-request') as string);
  expect(request.data).toEqual({ topic: 'x' });
});
