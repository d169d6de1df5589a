import assert from 'node:assert/strict';
import { describe, test } from 'node:test';
import { press, startBrowser, turnWheel } from '../browser.mjs';

const openPage = startBrowser();

/** The first page of a place explains its header, one button after the other. */
async function readHints(page) {
  await press(page, /^Find your way/);
  await page.getByText(/^NEW! Save this item/).waitFor();
  await press(page, 'Close');
}

describe('vacation in a browser', { concurrency: true }, () => {
  test('a place is found among many, and stands where it stood when its page is left', async () => {
    const page = await openPage({ root: 'VACATION' });
    await page.getByRole('link', { name: 'Search destinations' }).click();
    await page.getByPlaceholder('Search cities or landmarks').waitFor();
    await page.keyboard.type('bali');
    await page.getByRole('link', { name: 'Balikpapan' }).hover();
    const place = page.getByRole('link', { name: 'Umalas' });
    while (!(await place.isVisible())) await page.mouse.wheel(0, 400);
    await place.scrollIntoViewIfNeeded();
    const { y } = await place.boundingBox();
    await place.click();
    await readHints(page);
    await press(page, 'Back');
    await place.waitFor();
    assert.equal((await place.boundingBox()).y, y);
  });

  test('a sight is as it was left when the similar one above it closes', async () => {
    const deepLink = 'quorvanta://destination/landmark/tanah-lot/200';
    const page = await openPage({ root: 'VACATION', deepLink });
    await readHints(page);
    await turnWheel(page.getByRole('img', { name: 'Tanah Lot Temple' }), 390, 0);
    const position = page.getByText('2/4');
    await position.waitFor();
    await page.mouse.wheel(0, 80);
    await page.getByRole('button', { name: 'Back to Top' }).waitFor();
    await page.getByRole('button', { name: 'Temple', exact: true }).click();
    const similar = page.getByText('Uluwatu Temple');
    await similar.waitFor();
    const { y } = await position.boundingBox();
    await similar.click();
    await page.getByText('1/3').waitFor();
    await press(page, 'Back');
    await position.waitFor();
    assert.equal((await position.boundingBox()).y, y);
  });

  test('a photo leads through the gallery, and back to where the page stood', async () => {
    const deepLink = 'quorvanta://destination/geo/details/bali/100';
    const page = await openPage({ root: 'VACATION', deepLink });
    const photo = page.getByRole('button', { name: 'Offerings at the gate' });
    await page.getByText('OCT - DEC').scrollIntoViewIfNeeded();
    await photo.hover();
    const { y } = await photo.boundingBox();
    await photo.click();
    await page.getByText('3/24').waitFor();
    await turnWheel(page.getByRole('img', { name: 'Offerings at the gate' }), 390, 0);
    await page.getByText('4/24').waitFor();
    await press(page, '6/24');
    await page.getByText('Dimas Prasetyo').waitFor();
    // The menu of the page below is where the gallery's button was.
    await page.getByRole('button', { name: 'Close' }).dblclick();
    await photo.waitFor();
    assert.equal((await photo.boundingBox()).y, y);
    await press(page, 'SEE MORE PHOTOS');
    await page.getByText('1/24').waitFor();
  });

  test('chance comes to rest at the place that it opens', async () => {
    const page = await openPage({ root: 'VACATION' });
    await page.getByText('Where the rain smells of cloves').waitFor();
    await press(page, 'Take me somewhere');
    const tray = page.getByRole('dialog');
    await press(tray, 'Take Me Somewhere');
    const go = tray.getByRole('button', { name: "Let's Go!" });
    await go.waitFor();
    const frame = tray.getByRole('img', { name: /./ });
    const name = await frame.getAttribute('aria-label');
    const { y, height } = await frame.boundingBox();
    const places = await tray.getByText(name, { exact: true }).all();
    const tops = await Promise.all(places.map(async (text) => (await text.boundingBox()).y));
    assert.ok(
      tops.some((top) => top > y && top < y + height),
      `${name} stands at ${tops}, its window at ${y}`,
    );
    await go.click();
    await page.waitForFunction(() =>
      window.host.events.some(({ properties }) => properties?.page === 'Vacation/Destination'),
    );
  });
});
