import { describe, test } from 'node:test';
import { press, startBrowser, waitForCall } from '../browser.mjs';

const openPage = startBrowser();

const openPolicies = () =>
  openPage({ root: 'INSURANCE', deepLink: 'quorvanta://insurance/myinsurance' });

describe('the certificate of a policy in a browser', { concurrency: true }, () => {
  test('a policy tells what it covers and who helps, and the way back ends where it began', async () => {
    const page = await openPolicies();
    const policy = page.getByRole('button', { name: 'Travel Full' });
    await policy.scrollIntoViewIfNeeded();
    const { y } = await policy.boundingBox();
    await policy.click();

    await press(page, 'Additional Coverage');
    const coverage = page.getByRole('dialog');
    await press(coverage, 'Winter sports');
    await press(coverage, 'Close');
    await press(page, 'Need a Helping Hand?');
    await press(page, 'Send a Message');
    await waitForCall(page, 'QVNItineraryModule', 'navigateToSendMessage');

    await press(page, 'Back');
    await page.waitForFunction(
      ([card, top]) => Math.abs(card.getBoundingClientRect().top - top) < 1,
      [await policy.elementHandle(), y],
    );
  });

  test('a car is renewed with other accessories, though they are submitted twice', async () => {
    const page = await openPolicies();
    await page.getByText('Full Cover').click();
    await press(page, 'Renew Policy');
    await press(page, 'Change Accessories');
    await page.getByRole('checkbox', { name: 'Alloy rims' }).click();
    await page.getByRole('button', { name: 'Submit' }).dblclick({ delay: 60 });
    await page.getByRole('dialog').waitFor({ state: 'detached' });
    await page.getByText('Alloy rims').waitFor();
    await press(page, 'Continue');
    await page.getByText('Fill In Details').waitFor();
  });
});
