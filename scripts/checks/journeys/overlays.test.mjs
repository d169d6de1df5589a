import assert from 'node:assert/strict';
import { describe, test } from 'node:test';
import { startBrowser } from '../browser.mjs';

const openPage = startBrowser();
const travellerForm = { root: 'ZNKViewDescription', props: '{"data":"traveller-form"}' };

/** Presses as a finger does, also on what is covered by now. */
const tapAt = async (page, { x, y, width, height }) =>
  page.mouse.click(x + width / 2, y + height / 2);

describe('what covers a page', { concurrency: true }, () => {
  test('the second of two quick presses neither closes a tray nor chooses in it', async () => {
    const page = await openPage(travellerForm);
    const opener = await page.getByRole('button', { name: 'Title' }).last().boundingBox();
    // A busy browser would be long in answering the first.
    await Promise.all([tapAt(page, opener), tapAt(page, opener)]);
    await page.getByRole('dialog', { name: 'Title' }).getByRole('radio', { name: 'Mrs' }).click();
  });

  test('a list that opened under a double tap is searched at once, and keeps its name', async () => {
    const page = await openPage(travellerForm);
    await page.getByRole('button', { name: 'Nationality' }).last().dblclick();
    const list = page.getByRole('dialog', { name: 'Search country' });
    await list.getByText('Albania').waitFor();
    await page.keyboard.type('indo');
    await list.getByText('Albania').waitFor({ state: 'detached' });
  });

  test('a tray inside a page keeps the keyboard until Escape gives it back', async () => {
    const page = await openPage({ root: 'CX', deepLink: 'quorvanta://contactus' });
    const opener = page.getByRole('button', { name: 'Call us' }).first();
    await opener.press('Enter');
    const tray = page.getByRole('dialog');
    await tray.getByText('+62 21 5550 0142').waitFor();
    const stops = new Set();
    for (let presses = 0; presses < 12; presses++) {
      await page.keyboard.press('Tab');
      assert.equal(await tray.locator(':focus').count(), 1);
      stops.add(await tray.locator(':focus').textContent());
    }
    assert.ok(stops.size > 3);
    await page.keyboard.press('Escape');
    await tray.waitFor({ state: 'detached' });
    assert.ok(await opener.evaluate((element) => element === document.activeElement));
  });

  test('who comes back from an article goes on from its row with the keyboard', async () => {
    const page = await openPage({ root: 'CX', deepLink: 'quorvanta://help' });
    const row = page.getByRole('button', { name: 'How much baggage can I take along?' });
    await row.press('Enter');
    await page.getByText('Is this article helpful?').waitFor();
    await page.getByRole('button', { name: 'Back' }).press('Enter');
    await row.waitFor();
    await page.waitForFunction(() => document.activeElement !== document.body);
    assert.ok(await row.evaluate((element) => element === document.activeElement));
  });
});
