import assert from 'node:assert/strict';
import { describe, test } from 'node:test';
import { startBrowser, waitForCall } from './browser.mjs';

const openPage = startBrowser();
const contactUs = { root: 'CX', deepLink: 'quorvanta://contactus' };
const delayedFlight = { ...contactUs, customer: 'delayed-flight' };
const route = 'Jakarta (CGK) → Singapore (SIN)';

const press = (place, name) => place.getByRole('button', { name }).first().click();

describe('journeys in a browser', { concurrency: true }, () => {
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

  test('a form keeps what was typed through its errors, and tells the host its values', async () => {
    const page = await openPage({
      root: 'ZNKViewDescription',
      props: '{"data":"traveller-form"}',
    });
    const status = page.getByRole('status');
    const choose = (name) => page.getByRole('button', { name }).last().click();
    await page.getByLabel('Full name').fill('Ayu Lestari');
    await page.getByLabel('E-mail').fill('ayu@gmial.com');
    await press(page, 'Continue');
    await status.getByText('can’t go on yet').waitFor();
    await page.getByText('Did you mean gmail.com?').waitFor();
    assert.equal(await page.getByLabel('Full name').inputValue(), 'Ayu Lestari');

    await page.getByLabel('E-mail').fill('ayu@gmail.com');
    await page.getByLabel('Phone number').fill('81234567');
    await choose('Title');
    await page.getByRole('radio', { name: 'Mrs' }).click();
    await press(page.getByRole('dialog'), 'Choose');
    await choose('Date of birth');
    await page.getByRole('dialog').getByRole('textbox').fill('1990-05-17');
    await press(page.getByRole('dialog'), 'OK');
    await choose('Nationality');
    await press(page.getByRole('dialog'), 'Indonesia');
    await page.getByRole('checkbox', { name: 'I have read the conditions' }).click();
    await press(page, 'Continue');
    const told = await status.getByText('The app goes on').textContent();
    const { travelerForm } = JSON.parse(told.slice(told.indexOf('{')));
    const { title, birthDate, nationality, phoneNumber, emailAddress } = travelerForm;
    assert.deepEqual(
      [travelerForm['name.full'], title, birthDate, nationality, phoneNumber, emailAddress],
      [
        'Ayu Lestari',
        'MRS',
        { year: 1990, month: 5, day: 17 },
        'ID',
        { countryCode: '+62', phoneNumber: '81234567' },
        'ayu@gmail.com',
      ],
    );
  });

  const hostileLinks = [
    'javascript:alert(document.domain)',
    'data:text/html,<script>alert(1)</script>',
    'https://www.quorvanta.com/en-id/javascript:alert(1)',
    `quorvanta://${'a/'.repeat(50_000)}`,
    'quorvanta://help/%E0%A4%A/%?%=%',
  ];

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
