import assert from 'node:assert/strict';
import { describe, test } from 'node:test';
import { press, startBrowser, waitForCall } from '../browser.mjs';

const openPage = startBrowser();
const contactUs = { root: 'CX', deepLink: 'quorvanta://contactus' };
const delayedFlight = { ...contactUs, customer: 'delayed-flight' };
const route = 'Jakarta (CGK) → Singapore (SIN)';

describe('contact us in a browser', { concurrency: true }, () => {
  test('a traveller whose flight is late calls the number that the backend gives', async () => {
    const page = await openPage(delayedFlight);
    await page.getByText(route).waitFor();
    await press(page, 'Call us');
    const tray = page.getByRole('dialog');
    await tray.getByText(route).waitFor();
    const answering = page.waitForResponse(/CallCenterNumber/);
    await press(tray, '+62 21 5550 0142');
    const { phoneNumber } = await (await answering).json();
    const addresses = await waitForCall(page, 'LinkingManager', 'openURL');
    assert.deepEqual(addresses, [[`tel:${encodeURIComponent(phoneNumber)}`]]);
  });

  test('once the backend answers again, a press brings the page', async () => {
    const page = await openPage();
    await page.setExtraHTTPHeaders({ 'x-backend-fail': '503' });
    await page.evaluate((props) => window.host.open('CX', props), contactUs);
    await page.getByText('Sorry, something went wrong').waitFor();
    await page.setExtraHTTPHeaders({});
    await press(page, 'Refresh');
    await page.getByText('Jakarta (CGK) → Bali / Denpasar (DPS)').waitFor();
  });

  test('who refused the microphone can allow it in the settings, and call', async () => {
    const page = await openPage({ ...delayedFlight, microphone: 'denied' });
    const answerWith = (microphone) =>
      page.evaluate((answer) => {
        window.host.settings.microphone = answer;
      }, microphone);
    await press(page, 'Call us');
    await press(page, 'Internet call');
    await page.getByRole('alert').getByText('microphone').waitFor();

    await answerWith('never_ask_again');
    await press(page, 'Internet call');
    await press(page, 'Allow');
    await waitForCall(page, 'QVNAppSettingNavigator', 'openSettingPage');

    await answerWith('granted');
    await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
    await press(page, 'Internet call');
    await page.getByRole('button', { name: 'End call' }).waitFor();
  });

  test('the contact-us page speaks Thai, but for what the backend words', async () => {
    const page = await openPage();
    const answers = [];
    page.on('response', (response) => {
      if (response.url().includes('/backend/')) answers.push(response.text());
    });
    await page.goto(`${page.url()}&${new URLSearchParams({ ...contactUs, language: 'th' })}`);
    await page.getByText('Sawah Terrace Ubud').waitFor();
    const texts = await page
      .locator('.view *')
      .evaluateAll((elements) =>
        elements.flatMap((element) => [
          ...Array.from(element.childNodes, ({ data }) => data),
          element.ariaLabel,
          element.placeholder,
        ]),
      );
    const worded = (await Promise.all(answers)).join('');
    const own = texts.filter((text) => text && !worded.includes(JSON.stringify(text).slice(1, -1)));
    assert.ok(own.length > 10);
    assert.deepEqual(
      own.filter((text) => /[a-z]/i.test(text) && !/[\u0e00-\u0e7f]/.test(text)),
      [],
    );
  });
});
