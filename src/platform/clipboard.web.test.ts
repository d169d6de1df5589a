import { copyToClipboard } from './clipboard.web';

test.each([
  ['takes the text', async () => {}, 1],
  ['refuses it', () => Promise.reject(new Error('denied')), 0],
  ['has no clipboard', undefined, 0],
])('a browser that %s: what is confirmed', async (_, writeText, confirmations) => {
  Object.defineProperty(globalThis, 'navigator', {
    configurable: true,
    value: { clipboard: writeText && { writeText } },
  });
  const onCopied = jest.fn();
  await copyToClipboard('BALI25', onCopied);
  expect(onCopied).toHaveBeenCalledTimes(confirmations);
});
