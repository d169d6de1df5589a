import assert from 'node:assert/strict';
import { test } from 'node:test';
import { press, startBrowser } from '../browser.mjs';

const openPage = startBrowser();

test('a reader filters a topic, reads an article to its end and returns to the filtered list', async () => {
  const page = await openPage({ root: 'USER', deepLink: 'quorvanta://explore' });
  await press(page, 'Good to know');
  await press(page, 'Travel tips');
  await page.getByRole('button', { name: '3', exact: true }).click();
  await page.getByText('The first aid kit that fits a pocket').waitFor();

  await page.getByRole('button', { name: 'Filter', exact: true }).click();
  await page.getByRole('checkbox', { name: 'Money' }).click();
  await press(page.getByRole('dialog'), 'Done');
  await press(page, 'Paying abroad without losing a tenth of it');

  await page.getByText('More stories for you').waitFor();
  await page.mouse.move(200, 500);
  const readSteps = () =>
    page.evaluate(() =>
      window.host.events.flatMap(({ properties }) =>
        properties?.eventName === 'SCROLL ARTICLE' ? [properties.readProgress] : [],
      ),
    );
  for (let turn = 0; turn < 40 && !(await readSteps()).includes('100'); turn += 1) {
    await page.mouse.wheel(0, 300);
    await page.waitForTimeout(100);
  }
  assert.deepEqual(await readSteps(), ['25', '50', '75', '100']);

  await page.getByRole('button', { name: 'Back' }).last().click();
  await page.getByRole('button', { name: '1 Filters' }).click();
  await page.getByText('Money', { exact: true }).waitFor();
  await page.getByText('How to bargain with a smile').waitFor();
});
