import assert from 'node:assert/strict';
import { describe, test } from 'node:test';
import { callsTo, startBrowser } from '../browser.mjs';

const openPage = startBrowser();
const openFallback = (query) => openPage({ root: 'CX', packages: 'shared', ...query });

const features = ['CX', 'INSURANCE', 'USER', 'VACATION', 'UNIVERSAL_PAGE', 'SURVEY', 'PROMO'];
const titles = {
  en: 'Oops, the system encountered a temporary error',
  id: 'Ups, sistem mengalami gangguan sementara',
};

describe('roots in a browser', { concurrency: true }, () => {
  for (const [language, title] of Object.entries(titles)) {
    test(`a feature without its package shows the maintenance view (${language})`, async () => {
      const page = await openFallback({ language });
      for (const root of features) {
        await page.evaluate((name) => window.host.open(name), root);
        await page.locator(`[data-root=${root}]`).last().getByText(title).waitFor();
      }
    });
  }

  test('"Try Again" reports once and has the host make the view anew', async () => {
    const page = await openFallback();
    await page.evaluate(() => {
      document.querySelector('.view').id = 'first';
    });
    await page.getByRole('button', { name: 'Try Again' }).click();
    await page.locator('.view:not(#first)').getByText(titles.en).waitFor();
    assert.equal(await page.locator('#first').count(), 0);
    assert.deepEqual(await callsTo(page, 'QVNScreenNavigation', 'recreate'), [[]]);
    assert.deepEqual(await page.evaluate(() => window.host.events), [
      { kind: 'error', message: 'Show DefaultView | Button click' },
    ]);
  });

  const waysBack = {
    'the back button of the phone': (page) =>
      page.evaluate(() => window.host.emit('hardwareBackPress')),
    'the back button of the header': (page) => page.getByRole('button', { name: 'Back' }).click(),
  };

  for (const [name, goBack] of Object.entries(waysBack)) {
    test(`${name} closes the view once`, async () => {
      const page = await openFallback();
      await page.getByText(titles.en).waitFor();
      await goBack(page);
      await page.getByText('This view was closed.').waitFor();
      assert.deepEqual(await callsTo(page, 'QVNScreenNavigation', 'finish'), [[]]);
      assert.deepEqual(await page.evaluate(() => window.host.events), [
        { kind: 'error', message: 'Show DefaultView | Back' },
      ]);
    });
  }

  test('a setting is still there after a restart', async () => {
    const page = await openFallback();
    const setting = page.getByRole('checkbox', { name: 'Enable navigation cache' });
    async function openSettings() {
      await page.getByRole('button', { name: 'Menu' }).click();
      await page.getByRole('button', { name: 'Debug settings' }).click();
      await setting.waitFor();
    }
    await openSettings();
    assert.equal(await setting.isChecked(), false);
    await setting.click();
    // The store gathers changes for a moment before it writes them.
    await page.waitForTimeout(1000);
    await page.reload();
    await openSettings();
    assert.equal(await setting.isChecked(), true);
  });

  test('of two open roots the back button closes the one in front', async () => {
    const page = await openFallback();
    await page.evaluate(() => window.host.open('PROMO'));
    await page.locator('[data-root=PROMO]').getByText(titles.en).waitFor();
    await page.evaluate(() => window.host.emit('hardwareBackPress'));
    await page.locator('[data-root=PROMO]').waitFor({ state: 'detached' });
    await page.getByRole('button', { name: 'Menu' }).click();
    await page.getByRole('button', { name: 'Debug settings' }).waitFor();
    assert.equal((await callsTo(page, 'QVNScreenNavigation', 'finish')).length, 1);
  });

  test('memory returns after a hundred openings', async () => {
    const page = await openFallback();
    await page.getByText(titles.en).waitFor();
    const inspector = await page.context().newCDPSession(page);

    async function openAndClose(times) {
      await page.evaluate(async (count) => {
        for (let opened = 0; opened < count; opened += 1) {
          const tag = await window.host.open('PROMO');
          const view = document.querySelector('[data-root=PROMO]');
          while (!view.textContent.includes('Try Again')) await new Promise(requestAnimationFrame);
          window.host.close(tag);
        }
        window.host.calls.length = 0;
        window.host.events.length = 0;
      }, times);
      await inspector.send('HeapProfiler.collectGarbage');
      const { nodes, jsEventListeners } = await inspector.send('Memory.getDOMCounters');
      const { usedSize } = await inspector.send('Runtime.getHeapUsage');
      return { counters: { nodes, jsEventListeners }, usedSize };
    }

    // It takes many openings until the page holds all that it keeps.
    const before = await openAndClose(100);
    const after = await openAndClose(100);
    assert.deepEqual(after.counters, before.counters);
    // The engine's own code for what runs often grows a little; a root that stays takes far more.
    assert.ok(after.usedSize - before.usedSize < 100 * 20_000);
  });
});
