import assert from 'node:assert/strict';
import { describe, test } from 'node:test';
import { startBrowser } from '../browser.mjs';

const openPage = startBrowser();

describe('a hashtag in a browser', { concurrency: true }, () => {
  for (const [distance, place] of [
    [120, 'half gone'],
    [900, 'gone'],
  ]) {
    test(`with the header ${place}, another tab begins right below it, and the first one keeps its place`, async () => {
      const page = await openPage({
        root: 'USER',
        os: 'web',
        deepLink: 'quorvanta://explore/tags?topic=bali',
      });
      const tab = (name) => page.getByRole('tab', { name });
      const topOf = async (element) => Math.round((await element.boundingBox()).y);
      const post = page.getByRole('button', { name: /^What to wear at Tanah Lot/ }).first();
      await post.hover();
      const [start, gap] = [
        await topOf(tab('Top')),
        (await topOf(post)) - (await topOf(tab('Top'))),
      ];
      await page.mouse.wheel(0, distance);
      await page.waitForFunction(
        ([element, top]) => element.getBoundingClientRect().top < top,
        [await tab('Top').elementHandle(), start],
      );
      await page.waitForTimeout(300);
      const [bar, scrolled] = [await topOf(tab('Top')), await topOf(post)];

      await tab('Recent').click();
      const latest = page.getByRole('button', { name: /^Low tide at Nusa Dua/ }).first();
      await latest.waitFor();
      assert.equal(await topOf(tab('Recent')), bar);
      assert.equal((await topOf(latest)) - bar, gap);

      await tab('Top').click();
      await page.waitForTimeout(600);
      assert.equal(await topOf(post), scrolled);
    });
  }
});
