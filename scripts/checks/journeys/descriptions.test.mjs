import assert from 'node:assert/strict';
import { describe, test } from 'node:test';
import { press, startBrowser } from '../browser.mjs';

const openPage = startBrowser();

describe('descriptions in a browser', { concurrency: true }, () => {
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
    for (const row of ['1990', 'May', '17']) {
      await page.getByRole('dialog').getByText(row, { exact: true }).click();
    }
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

  test('a double tap sets a reminder, and doesn’t remove it again', async () => {
    const page = await openPage({
      root: 'ZNKViewDescription',
      props: '{"data":"flight-details"}',
    });
    await page.getByText('Remind me when check-in opens').dblclick();
    await page.getByText('We will remind you.').waitFor();
    await page.getByText('Reminder set: press to remove it').waitFor();
  });
});
