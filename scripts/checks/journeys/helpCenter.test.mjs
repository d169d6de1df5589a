import assert from 'node:assert/strict';
import { test } from 'node:test';
import { press, startBrowser, waitForCall } from '../browser.mjs';

const openPage = startBrowser();

test('a traveller finds the refund form, looks something up again half-way, and sends it with a photo', async () => {
  const page = await openPage({ root: 'CX', deepLink: 'quorvanta://help/search' });
  const findArticle = async () => {
    await page.getByPlaceholder('Type your search').last().fill('refund');
    await press(page, 'My flight was cancelled');
    await page.getByText('Your choices').last().waitFor();
  };
  const pressPhoneBack = () => page.evaluate(() => window.host.emit('hardwareBackPress'));

  await findArticle();
  await page.getByRole('tab', { name: 'Money back' }).click();
  await page.getByText('send us the form').click();
  const bookingId = page.getByRole('textbox', { name: 'Booking ID' });
  await bookingId.fill('1180420351');
  await page.getByRole('textbox', { name: 'E-mail' }).fill('ayu@example.com');

  await press(page, 'Tap to search');
  await page.getByRole('button', { name: 'bank transfer' }).waitFor();
  await findArticle();
  await pressPhoneBack();
  await page.getByRole('button', { name: 'How do I cancel a room?' }).waitFor();
  await pressPhoneBack();
  await bookingId.waitFor();
  assert.equal(await bookingId.inputValue(), '1180420351');

  await press(page, 'Add a photo of the airline’s notice');
  await press(page, 'UPLOAD FROM GALLERY');
  await page.getByText('Upload completed').waitFor();
  await press(page, 'Submit');
  await press(page, 'OK');
  const [[link]] = await waitForCall(page, 'QVNDeeplink', 'openURL');
  assert.equal(link, 'quorvanta://user/inbox/support');
});
