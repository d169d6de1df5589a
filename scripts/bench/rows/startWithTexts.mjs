import path from 'node:path';
import { buildBundle } from '../buildBundle.mjs';
import { usedMemory } from '../openPage.mjs';
import { runInTurns } from '../runInTurns.mjs';

const ROUNDS = 15;
const table = /localisation\/tables\/\w+\.ts$/;
const emptyTable = path.resolve(import.meta.dirname, '../emptyTable.ts');

/** Runs a package in a fresh page; gives the milliseconds that it took and the bytes that it keeps. */
async function start(browser, code) {
  const page = await browser.newPage();
  const time = await page.evaluate((source) => {
    const script = document.createElement('script');
    script.textContent = source;
    const begin = performance.now();
    document.head.append(script);
    return performance.now() - begin;
  }, code);
  const memory = await usedMemory(page);
  await page.close();
  return { time, memory };
}

/** How much longer a start takes, and how much more it keeps, because of the texts in eight languages. */
export default async function compareStarts(browser) {
  const entry = 'scripts/bench/start.ts';
  const codes = [
    await buildBundle(entry, { replace: (file) => (table.test(file) ? emptyTable : file) }),
    await buildBundle(entry),
  ];
  const [without, withTexts] = await runInTurns(
    codes.map((code) => () => start(browser, code)),
    ROUNDS,
  );
  return [
    {
      what: 'a start with the texts of eight languages takes',
      times: withTexts.time / without.time,
      compared: 'as long',
      atMost: 1.2,
    },
    {
      what: 'and keeps',
      times: withTexts.memory / without.memory,
      compared: 'as much memory as one without',
      atMost: 1.1,
    },
  ];
}
