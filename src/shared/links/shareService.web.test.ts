import { ZNKSnackbarContainer } from '@/kits/znk';
import { shareService } from './shareService.web';

const closed = new DOMException('Closed', 'AbortError');
const refused = new DOMException('Refused', 'NotAllowedError');

test.each([
  ['shared', jest.fn(async () => {}), []],
  ['closed again', jest.fn(() => Promise.reject(closed)), []],
  ['refused', jest.fn(() => Promise.reject(refused)), [['text']]],
  ['unknown to the browser', undefined, [['text']]],
])('a text that is %s', async (_case, share, copied) => {
  const writeText = jest.fn();
  const show = jest.spyOn(ZNKSnackbarContainer, 'show');
  Object.defineProperty(globalThis, 'navigator', {
    configurable: true,
    value: { share, clipboard: { writeText } },
  });
  await shareService.share('title', 'text');
  expect(writeText.mock.calls).toEqual(copied);
  expect(show).toHaveBeenCalledTimes(copied.length);
});
