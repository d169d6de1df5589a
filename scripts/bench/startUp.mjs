import path from 'node:path';
import { buildBundle } from './buildBundle.mjs';

const ROUNDS = 15;
const table = /localisation\/tables\/\w+\.ts$/;
const emptyTable = path.join(import.meta.dirname, 'emptyTable.ts');

/** Runs a package in a fresh page; gives the milliseconds that it took and the bytes that it keeps. */
async function start(browser, code) {
  const page = await browser.newPage();
  const session = await page.context().newCDPSession(page);
  const time = await page.evaluate((source) => {
    const script = document.createElement('script');
    script.textContent = source;
    const begin = performance.now();
    document.head.append(script);
    return performance.now() - begin;
  }, code);
  await session.send('HeapProfiler.collectGarbage');
  const { usedSize } = await session.send('Runtime.getHeapUsage');
  await page.close();
  return { time, memory: usedSize };
}

const median = (values) => values.sort((a, b) => a - b)[values.length >> 1];

/** How much longer a start takes, and how much more it keeps, because of the texts in eight languages. */
export async function compareStartUp(browser) {
  const entry = 'scripts/bench/start.ts';
  const codes = [
    await buildBundle(entry, (file) => (table.test(file) ? emptyTable : file)),
    await buildBundle(entry),
  ];
  const starts = [[], []];
  for (let round = 0; round < ROUNDS; round++) {
    for (const turn of round % 2 ? [0, 1] : [1, 0]) {
      starts[turn].push(await start(browser, codes[turn]));
    }
  }
  const [without, withTexts] = starts.map((runs) => ({
    time: median(runs.map((run) => run.time)),
    memory: median(runs.map((run) => run.memory)),
  }));
  return {
    time: withTexts.time / without.time,
    memory: withTexts.memory / without.memory,
  };
}
