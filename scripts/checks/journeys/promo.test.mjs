import assert from 'node:assert/strict';
import { describe, test } from 'node:test';
import { press, startBrowser, turnWheel, untilStill } from '../browser.mjs';

const openPage = startBrowser();

describe('promotions in a browser', { concurrency: true }, () => {
  test('whoever comes back from the search later finds the category and the place as they were', async () => {
    const page = await openPage({ root: 'PROMO' });
    await page.getByRole('tab', { name: 'Trains' }).click();
    const hotel = page.getByText('Prambanan Heritage').first();
    await turnWheel(hotel, 0, 300);
    // The categories have come along.
    const chip = page.getByRole('tab', { name: 'Trains', selected: true }).nth(1);
    await chip.waitFor();
    const { y } = await hotel.boundingBox();

    await page.evaluate(() => {
      const { now } = Date;
      Date.now = () => now() + 15_000;
    });
    await page.getByRole('link', { name: 'Search for promos' }).click();
    await page.getByText('FIND PROMOS BY PRODUCT').waitFor();
    await press(page, 'Back');
    await chip.waitFor();
    assert.equal((await hotel.boundingBox()).y, y);
  });

  test('the keyboard alone searches, leaves the search and goes back', async () => {
    const page = await openPage({ root: 'PROMO' });
    const untilFocused = (role, name) =>
      page.getByRole(role, { name }).and(page.locator(':focus')).waitFor();
    await page.getByRole('link', { name: 'Search for promos' }).focus();
    await page.keyboard.press('Enter');
    await untilFocused('textbox', 'Search for promos');
    await page.keyboard.type('temple');
    await page.getByText('A Weekend among Temples').waitFor();
    await page.getByRole('button', { name: 'Cancel' }).waitFor();
    await page.keyboard.press('Tab');
    await untilFocused('button', 'Cancel');
    await page.keyboard.press('Enter');
    await untilFocused('button', 'Back');
    await page.keyboard.press('Enter');
    await untilFocused('link', 'Search for promos');
  });

  test('another category is read from its beginning', async () => {
    const page = await openPage({ root: 'PROMO' });
    const sale = page.getByText('Year-End Sale').first();
    await turnWheel(sale, 0, 1500);
    await page.getByRole('tab', { name: 'Flights' }).nth(1).waitFor();
    await page.getByRole('tab', { name: 'Trains' }).last().click();
    await page.getByRole('tab', { name: 'Trains', selected: true }).first().waitFor();
    await sale.waitFor();
    const { y } = await sale.boundingBox();
    assert.ok(y > 0 && y < page.viewportSize().height, `The first offer stands at ${y}`);
  });

  test('a list goes on while it is scrolled, and ends with its last promotion', async () => {
    const page = await openPage({ root: 'PROMO', deepLink: 'quorvanta://promotion/l/flight' });
    const laterPages = [];
    page.on('request', (request) => {
      if (!request.url().endsWith('/promo/app/list')) return;
      const { data } = request.postDataJSON();
      if (data.pagination.page > 1) laterPages.push(data.pagination.page);
    });
    const last = page.getByText('Rp 1.600.000');
    await page.getByText('Rp 1.250.000').first().hover();
    while (!(await last.isVisible())) await page.mouse.wheel(0, 800);
    await turnWheel(last, 0, 800);
    assert.deepEqual(laterPages, [2, 3]);
  });

  test('the tabs of a promotion stay at the top and lead to their sections', async () => {
    const page = await openPage({ root: 'PROMO', deepLink: 'quorvanta://promo/year-end' });
    const tab = (name) => page.getByRole('tab', { name, exact: true });
    const title = page.getByText('Flights', { exact: true }).last();
    const openFlights = async () => {
      await tab('Flights').click();
      await page.getByRole('tab', { name: 'Flights', selected: true }).waitFor();
      const { y, height } = await tab('Flights').boundingBox();
      // The page moves there by and by.
      await page.waitForFunction(
        ([element, top]) => Math.abs(element.getBoundingClientRect().top - top) < 60,
        [await title.elementHandle(), y + height],
      );
      await untilStill(title);
    };
    await openFlights();
    const bar = await tab('Flights').boundingBox();
    await page.mouse.move(200, 500);
    await page.mouse.wheel(0, 600);
    await page.getByRole('tab', { name: 'Things to do', selected: true }).waitFor();
    assert.equal((await tab('Flights').boundingBox()).y, bar.y);
    await openFlights();
  });
});
