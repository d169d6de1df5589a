import assert from 'node:assert/strict';
import { after, before } from 'node:test';
import { chromium } from 'playwright-core';
import { startPackageServer } from '../packageServer.mjs';
import { findChromium } from './findChromium.mjs';

const PHONE = { width: 390, height: 844 };

/** On a busy machine many pages open at once, beside all other checks. */
const PATIENCE = 90_000;

/** How far a page may move under its reader's eyes, as browsers count it. */
const MOST_SHIFT = 0.05;

/** Runs in a page: tells what moves in a root after it was drawn, until somebody presses something. */
function watchShifts() {
  const observer = new PerformanceObserver((list) => {
    for (const { value, sources } of list.getEntries()) {
      const moved = sources.flatMap(({ node }) => {
        const element = node instanceof Element ? node : node?.parentElement;
        // A sign that more is loading gives way to it. Nobody reads or aims at that.
        const isContent = element?.textContent || element?.querySelector('img, button, a');
        return isContent && element.closest('.view') ? element.textContent.slice(0, 40) : [];
      });
      if (moved.length > 0) {
        window.noteShift({ page: location.search, opened: performance.timeOrigin, value, moved });
      }
    }
  });
  observer.observe({ type: 'layout-shift', buffered: true });
  for (const input of ['pointerdown', 'keydown']) {
    addEventListener(input, () => observer.disconnect(), { capture: true, once: true });
  }
}

/** Sums up how far each page moved, and names those that moved too far. */
function findUnsteady(shifts) {
  const pages = new Map();
  for (const { page, opened, value, moved } of shifts) {
    const { sum, texts } = pages.get(opened) ?? { sum: 0, texts: new Set() };
    pages.set(opened, { page, sum: sum + value, texts: new Set([...texts, ...moved]) });
  }
  return Array.from(pages.values())
    .filter(({ sum }) => sum >= MOST_SHIFT)
    .map(({ page, sum, texts }) => `${page} moved by ${sum.toFixed(3)}: ${[...texts].join(' | ')}`);
}

/**
 * Starts a browser and a server for the tests of a file. Returns a function that opens the page with an
 * address's query and fails on any error that the page reports, and in the end if the page moved under its
 * reader's eyes. `mayShift` leaves a page out of that, `height` is for a low phone.
 */
export function startBrowser() {
  const shifts = [];
  let browser;
  let packageServer;

  before(async () => {
    packageServer = await startPackageServer();
    browser = await chromium.launch({
      ...findChromium(),
      args: [
        '--disable-gpu',
        '--disable-quic',
        '--no-first-run',
        '--disable-background-networking',
        '--disable-component-update',
        '--disable-sync',
      ],
    });
  });

  after(async () => {
    await browser?.close();
    packageServer?.server.close();
    assert.deepEqual(findUnsteady(shifts), []);
  });

  return async (query, { mayShift = false, height = PHONE.height } = {}) => {
    const page = await browser.newPage({ viewport: { ...PHONE, height } });
    page.setDefaultTimeout(PATIENCE);
    page.on('pageerror', (error) => {
      throw error;
    });
    if (!mayShift) {
      await page.exposeFunction('noteShift', (shift) => shifts.push(shift));
      await page.addInitScript(watchShifts);
    }
    await page.goto(`${packageServer.address}/?${new URLSearchParams(query)}`);
    return page;
  };
}

/** Presses the first button of a name in a page or a part of it. */
export const press = (place, name) => place.getByRole('button', { name }).first().click();

/** Waits until something stays where it is. */
export async function untilStill(locator) {
  let latest;
  for (let times = 0; times < 4; ) {
    const { y } = (await locator.boundingBox()) ?? {};
    times = y === latest && y !== undefined ? times + 1 : 0;
    latest = y;
    await locator.page().waitForTimeout(50);
  }
}

/** Turns the wheel over something. A page that still moves, or gives way to another, would swallow that. */
export async function turnWheel(locator, x, y) {
  await untilStill(locator);
  await locator.hover();
  await locator.page().mouse.wheel(x, y);
}

/** The arguments of every call that the screens made to one function of the host. */
export function callsTo(page, module, method) {
  return page.evaluate(
    ([module, method]) =>
      window.host.calls
        .filter((call) => call.module === module && call.method === method)
        .map((call) => call.args),
    [module, method],
  );
}

/** Waits for a call to one function of the host. Resolves with the arguments of every call to it. */
export async function waitForCall(page, module, method) {
  await page.waitForFunction(
    ([module, method]) =>
      window.host.calls.some((call) => call.module === module && call.method === method),
    [module, method],
  );
  return callsTo(page, module, method);
}
