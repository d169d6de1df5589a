import assert from 'node:assert/strict';
import { describe, test } from 'node:test';
import { callsTo, press, startBrowser, waitForCall } from '../browser.mjs';

const openPage = startBrowser();

describe('a survey in a browser', { concurrency: true }, () => {
  test('the keyboard alone answers it; leaving asks first, and after sending no more', async () => {
    const page = await openPage({ root: 'SURVEY', deepLink: 'quorvanta://survey/after-hotel' });
    await page.getByRole('radio', { name: '7' }).focus();
    await page.keyboard.press('Enter');
    await page.getByRole('checkbox', { name: 'More airlines' }).focus();
    await page.keyboard.press('Enter');
    await page.keyboard.press('Tab');
    await page.keyboard.press('Tab');
    const answer = page.getByRole('textbox');
    for (const line of ['A pool', 'Breakfast']) {
      await page.keyboard.type(line);
      await page.keyboard.press('Enter');
    }
    assert.equal(await answer.inputValue(), 'A pool\nBreakfast\n');

    await press(page, 'Back');
    const question = page.getByRole('dialog', { name: 'Leave Survey' });
    await question.getByRole('button', { name: 'Stay' }).waitFor();
    await page.keyboard.press('Escape');
    await question.waitFor({ state: 'hidden' });
    assert.deepEqual(await callsTo(page, 'QVNScreenNavigation', 'finish'), []);

    await press(page, 'Submit');
    await page.getByText('Thank you!').waitFor();
    await press(page, 'Back');
    assert.deepEqual(await waitForCall(page, 'QVNScreenNavigation', 'finish'), [[]]);
  });

  test('one on a foreign page loads nothing of it', async () => {
    const page = await openPage({
      root: 'SURVEY',
      deepLink: 'https://www.quorvanta.com.example/survey/cs-survey',
    });
    await page.getByText('there seems to be a small problem').waitFor();
    assert.equal(await page.locator('iframe').count(), 0);
  });
});
