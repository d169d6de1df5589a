import { buildBundle } from './buildBundle.mjs';

const code = await buildBundle('scripts/bench/index.ts');

/** Opens an empty page that can run the measures. */
export async function openPage(browser) {
  const page = await browser.newPage();
  page.on('pageerror', (error) => console.error(error));
  // A browser keeps nothing for a page without an address, and has its finest clock for one that is isolated.
  await page.route('http://bench.localhost/', (route) =>
    route.fulfill({
      contentType: 'text/html',
      headers: {
        'Cross-Origin-Opener-Policy': 'same-origin',
        'Cross-Origin-Embedder-Policy': 'require-corp',
      },
      body: '<!doctype html><title>Bench</title>',
    }),
  );
  await page.goto('http://bench.localhost/');
  await page.addScriptTag({ content: code });
  return page;
}

/** The bytes that a page keeps once everything unneeded is gone. */
export async function usedMemory(page) {
  const session = await page.context().newCDPSession(page);
  await session.send('HeapProfiler.collectGarbage');
  const { usedSize } = await session.send('Runtime.getHeapUsage');
  await session.detach();
  return usedSize;
}
