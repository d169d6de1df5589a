import { describe, test } from 'node:test';
import { startBrowser, turnWheel } from '../browser.mjs';

const openPage = startBrowser();

describe('the customer’s insurance in a browser', () => {
  test('a link to a policy scrolls there, and a swipe leads to the claims', async () => {
    const deepLink = 'quorvanta://insurance/mypolicy/8020';
    const page = await openPage({ root: 'INSURANCE', deepLink, customer: 'fifty-policies' });
    const tabs = await page.getByRole('tablist').elementHandle();
    const policy = page.getByText('8020', { exact: true });
    await page.waitForFunction(
      ([row, text]) => {
        const gap = text.getBoundingClientRect().top - row.getBoundingClientRect().bottom;
        return gap > 0 && gap < 60;
      },
      [tabs, await policy.elementHandle()],
    );
    await turnWheel(policy, 390, 0);
    await page.getByRole('tab', { name: 'Claim', selected: true }).waitFor();
    await page.getByRole('button', { name: 'Make a New Claim' }).click({ trial: true });
  });
});
