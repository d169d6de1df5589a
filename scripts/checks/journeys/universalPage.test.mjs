import assert from 'node:assert/strict';
import { test } from 'node:test';
import { press, startBrowser, waitForCall } from '../browser.mjs';

const openPage = startBrowser();

test('a page that the server describes opens by its web link, and leads on', async () => {
  const page = await openPage({
    root: 'UNIVERSAL_PAGE',
    deepLink: 'https://www.quorvanta.com/en-id/p/summer-sale?back=/en-id',
  });
  await page.getByRole('heading', { name: 'Summer Sale' }).waitFor();
  await press(page, 'Find a Hotel');
  assert.deepEqual(await waitForCall(page, 'QVNDeeplink', 'openURL'), [
    ['quorvanta://hotel/search', false],
  ]);
});
