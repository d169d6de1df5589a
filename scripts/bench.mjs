/*
 * Measures the screens against others' ways to do the same, in one run of one browser. It prints ratios: bare
 * times would say more about the machine.
 */
import { chromium } from 'playwright-core';
import { buildBundle } from './bench/buildBundle.mjs';
import { compareStartUp } from './bench/startUp.mjs';
import { findChromium } from './checks/findChromium.mjs';

const code = await buildBundle('scripts/bench/index.ts');
const browser = await chromium.launch({ executablePath: findChromium() });
try {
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

  const rows = [];
  for (const [rival, times] of Object.entries(await page.evaluate('compareTextLookup()'))) {
    rows.push([`a text lookup with ${rival} takes`, times, 'as long as ours', times >= 5]);
  }
  const opening = await page.evaluate('compareOpening()');
  rows.push(['opening a root takes', opening, 'as long as a bare navigator', opening <= 1.3]);
  const contactUs = await page.evaluate('compareContactUs()');
  rows.push([
    'the contact-us page shows a first booking in',
    contactUs,
    'the time of a bare page',
    contactUs <= 1.5,
  ]);
  const described = await page.evaluate('compareViewDescription()');
  rows.push([
    'a description of 500 nodes takes',
    described,
    'as long as by hand',
    described <= 1.3,
  ]);
  const calendars = await page.evaluate('compareCalendars()');
  for (const [calendar, { opening, picking }] of Object.entries(calendars)) {
    rows.push([
      'two years of react-native-calendars open in',
      opening,
      `the time of ${calendar}`,
      opening > 1,
    ]);
    rows.push(['and mark a picked day in', picking, `the time of ${calendar}`, picking > 1]);
  }

  const { time, memory } = await compareStartUp(browser);
  rows.push(['a start with the texts of eight languages takes', time, 'as long', time <= 1.2]);
  rows.push(['and keeps', memory, 'as much memory as one without', memory <= 1.1]);

  for (const [what, times, compared, isMet] of rows) {
    console.log(`${isMet ? '✓' : '✗'} ${what} ${times.toFixed(2)} times ${compared}`);
    if (!isMet) process.exitCode = 1;
  }
} finally {
  await browser.close();
}
