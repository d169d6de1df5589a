/*
 * Measures the screens against others' ways to do the same, in one run of one browser. It prints ratios: bare
 * times would say more about the machine. Each file in bench/rows measures something, and is found by itself:
 * TypeScript runs in a page of its own, the others open what they need.
 */
import { readdirSync } from 'node:fs';
import path from 'node:path';
import { chromium } from 'playwright-core';
import { openPage } from './bench/openPage.mjs';
import { findChromium } from './checks/findChromium.mjs';

const folder = path.join(import.meta.dirname, 'bench/rows');
// Phones' engine interprets, and never gets faster at what it does again and again. Now the browser's doesn't either.
const browser = await chromium.launch({ ...findChromium(), args: ['--js-flags=--jitless'] });

async function measure(file) {
  if (file.endsWith('.mjs')) {
    const { default: measureHere } = await import(path.join(folder, file));
    return measureHere(browser);
  }
  const page = await openPage(browser);
  const rows = await page.evaluate((name) => window.measure(name), `./${file}`);
  await page.close();
  return rows;
}

try {
  for (const file of readdirSync(folder)) {
    for (const { what, times, compared, atMost, atLeast } of await measure(file)) {
      const isMet = times <= (atMost ?? times) && times >= (atLeast ?? times);
      console.log(`${isMet ? '✓' : '✗'} ${what} ${times.toFixed(2)} times ${compared}`);
      if (!isMet) process.exitCode = 1;
    }
  }
} finally {
  await browser.close();
}
