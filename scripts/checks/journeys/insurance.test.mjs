import assert from 'node:assert/strict';
import { describe, test } from 'node:test';
import { press, startBrowser, turnWheel } from '../browser.mjs';

const openPage = startBrowser();

describe('insurance in a browser', { concurrency: true }, () => {
  test('the second trip peeks in, comes to rest when it is swiped there, and leads to its insurance', async () => {
    const page = await openPage({ root: 'INSURANCE' });
    const trip = page.getByRole('button', { name: 'Bandung' });
    const { x } = await trip.boundingBox();
    assert.ok(x < 390, `the second card begins at ${x}`);
    await turnWheel(page.getByRole('button', { name: 'Denpasar' }), 250, 0);
    await page.waitForFunction(
      (card) => Math.round(card.getBoundingClientRect().left) === 16,
      await trip.elementHandle(),
    );
    await trip.click();
    await page.waitForFunction(() =>
      window.host.events.some(
        ({ properties }) => properties?.page === 'Insurance/InsuranceSpeedyList',
      ),
    );
    await press(page, 'Back');
    await trip.waitFor();
  });

  test('the stay above its plans makes room for them, and a plan is booked at its price', async () => {
    const deepLink = 'quorvanta://insurance/plan_list/1180420517/HOTEL';
    const page = await openPage({ root: 'INSURANCE', deepLink });
    const select = page.getByRole('button', { name: 'Select' }).first();
    await select.hover();
    const stay = await page.getByText('2 guests, 1 room').elementHandle();
    const { y } = await stay.boundingBox();
    const isAt = (top) =>
      page.waitForFunction(
        ([line, place]) => Math.round(line.getBoundingClientRect().top) === place,
        [stay, Math.round(top)],
      );
    await page.mouse.wheel(0, 300);
    await isAt(y - 60);
    await page.mouse.wheel(0, -80);
    await isAt(y);
    await select.click();
    await page.getByText('Fill In Details').waitFor();
    await page.getByRole('button', { name: 'Total' }).getByText('Rp 24.500').waitFor();
  });

  test('however far a plan’s cover was scrolled, its terms begin right under the tabs', async () => {
    const deepLink = 'quorvanta://insurance/modal/plan_detail/4101';
    const page = await openPage({ root: 'INSURANCE', deepLink });
    const cover = page.getByText('Before you leave');
    const tabs = await page.getByRole('tablist').elementHandle();
    const isBelowTabs = async (title) =>
      page.waitForFunction(
        ([row, text]) => {
          const gap = text.getBoundingClientRect().top - row.getBoundingClientRect().bottom;
          return gap > 0 && gap < 40;
        },
        [tabs, await title.elementHandle()],
      );
    const isAt = (top) =>
      page.waitForFunction(
        ([row, place]) => Math.round(row.getBoundingClientRect().top) === place,
        [tabs, Math.round(top)],
      );
    const { y } = await tabs.boundingBox();
    const header = await page.getByRole('button', { name: 'Close' }).boundingBox();
    const top = header.y * 2 + header.height;

    await turnWheel(cover, 0, 400);
    await isAt(top);
    await page.getByRole('tab', { name: 'T & C' }).click();
    await isBelowTabs(page.getByText('Terms & Conditions'));
    await page.getByRole('tab', { name: 'Coverage' }).click();
    await isBelowTabs(cover);
    await turnWheel(cover, 0, -400);
    await isAt(y);
  });

  test('a search that lacks answers goes back to the first of them, below the tabs', async () => {
    const deepLink = 'quorvanta://insurance/property-protection/annual';
    const page = await openPage({ root: 'INSURANCE', deepLink }, { height: 500 });
    const first = page.getByRole('button', { name: 'Type of Property' });
    await turnWheel(first, 0, 900);
    await page.waitForFunction(
      (field) => field.getBoundingClientRect().bottom < 0,
      await first.elementHandle(),
    );
    await press(page, 'Search');
    await page.waitForFunction(
      ([tabs, field]) => {
        const gap = field.getBoundingClientRect().top - tabs.getBoundingClientRect().bottom;
        return gap >= 0 && gap < 40;
      },
      [await page.getByRole('tablist').elementHandle(), await first.elementHandle()],
    );
    // The keyboard goes along, but none opens under a finger.
    const isAtField = (field) => field === document.activeElement;
    assert.equal(await first.evaluate(isAtField), false);
    await page.keyboard.press('Tab');
    await page.getByRole('button', { name: 'Search' }).press('Enter');
    await page.waitForFunction(isAtField, await first.elementHandle());
  });
});
