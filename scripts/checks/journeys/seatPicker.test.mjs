import assert from 'node:assert/strict';
import { test } from 'node:test';
import { press, startBrowser, waitForCall } from '../browser.mjs';

const openPage = startBrowser();

test('the seats that a customer picks in the chart reach the application', async () => {
  const page = await openPage({ root: 'EVENT' });
  const chart = page.frameLocator('iframe');
  await chart.getByRole('button', { name: 'Row C, seat 2' }).click();
  await chart.getByRole('button', { name: 'Row G, seat 1', exact: true }).click();
  await press(page, 'Buy Now');
  await press(page, 'Yes, Continue');
  const [[spec]] = await waitForCall(
    page,
    'QVNScreenNavigation',
    'navigateToStdBookingFormExperience',
  );
  assert.deepEqual(
    JSON.parse(spec).eventSpec.seats.map(({ label }) => label),
    ['C-1', 'G-1', 'C-3'],
  );
});
