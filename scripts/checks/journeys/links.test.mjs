import assert from 'node:assert/strict';
import { describe, test } from 'node:test';
import { startBrowser } from '../browser.mjs';

const openPage = startBrowser();

const hostileLinks = [
  'javascript:alert(document.domain)',
  'data:text/html,<script>alert(1)</script>',
  'https://www.quorvanta.com/en-id/javascript:alert(1)',
  `quorvanta://${'a/'.repeat(50_000)}`,
  'quorvanta://help/%E0%A4%A/%?%=%',
];

describe('links in a browser', { concurrency: true }, () => {
  test('a hostile link opens the help center or the maintenance view, and nothing else', async () => {
    const page = await openPage();
    const alerts = [];
    page.on('dialog', (dialog) => {
      alerts.push(dialog.message());
      dialog.dismiss();
    });
    const home = page.getByText('Search for your answer here');
    const maintenance = page.getByText('the system encountered a temporary error');
    for (const deepLink of hostileLinks) {
      const tag = await page.evaluate((props) => window.host.open('CX', props), { deepLink });
      await home.or(maintenance).waitFor();
      await page.evaluate((openTag) => window.host.close(openTag), tag);
    }
    const calls = await page.evaluate(() => window.host.calls);
    assert.deepEqual(
      calls.filter(({ method }) => /^(open|navigate)/.test(method)),
      [],
    );
    assert.deepEqual(alerts, []);
  });
});
