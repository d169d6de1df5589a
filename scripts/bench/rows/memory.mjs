import { chromium } from 'playwright-core';
import { findChromium } from '../../checks/findChromium.mjs';
import { openPage, usedMemory } from '../openPage.mjs';

const OPENINGS = 100;

/** The engine would keep more and more of its own about code that runs often. */
const plainEngine = [
  '--no-opt',
  '--no-maglev',
  '--no-sparkplug',
  '--no-lazy-feedback-allocation',
  '--no-flush-bytecode',
];

/** Whether anything stays of a root that was closed. */
export default async function compareMemory() {
  const browser = await chromium.launch({
    ...findChromium(),
    args: [`--js-flags=${plainEngine.join(' ')}`],
  });
  try {
    const page = await openPage(browser);
    const open = (times) => page.evaluate((count) => window.openContactUs(count), times);
    await open(1);
    const memoryAfterFirst = await usedMemory(page);
    await open(OPENINGS - 1);
    return [
      {
        what: `a root that was opened and closed ${OPENINGS} times keeps`,
        times: (await usedMemory(page)) / memoryAfterFirst,
        compared: 'the memory of the first time',
        atMost: 1.05,
      },
    ];
  } finally {
    await browser.close();
  }
}
