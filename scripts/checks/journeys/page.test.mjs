import assert from 'node:assert/strict';
import { describe, test } from 'node:test';
import { startBrowser } from '../browser.mjs';

const openPage = startBrowser();

describe('the page that opens a root', { concurrency: true }, () => {
  test('a mistake in the address is told, and the way to all screens keeps the rest', async () => {
    const page = await openPage({ root: 'CX', language: 'klingon', delay: '300' });
    await page.getByText('“language” can’t be “klingon”').waitFor();
    await page.getByRole('link', { name: 'All screens' }).click();
    await page.getByRole('link', { name: 'A delayed flight' }).waitFor();
    assert.equal(new URL(page.url()).search, '?delay=300');
  });

  test('an address that can’t be read stops nothing', async () => {
    const page = await openPage();
    const statusOf = async (path) => (await fetch(new URL(path, page.url()))).status;
    assert.equal(await statusOf('/%E0%A4%A'), 500);
    assert.equal(await statusOf('/'), 200);
  });
});
