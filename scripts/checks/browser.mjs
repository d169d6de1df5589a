import { after, before } from 'node:test';
import { chromium } from 'playwright-core';
import { startPackageServer } from '../packageServer.mjs';
import { findChromium } from './findChromium.mjs';

const PHONE = { width: 390, height: 844 };

/**
 * Starts a browser and a server for the tests of a file. Returns a function that opens the page with an
 * address's query and fails on any error that the page reports.
 */
export function startBrowser() {
  let browser;
  let packageServer;

  before(async () => {
    packageServer = await startPackageServer();
    browser = await chromium.launch({
      executablePath: findChromium(),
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
  });

  return async (query) => {
    const page = await browser.newPage({ viewport: PHONE });
    page.on('pageerror', (error) => {
      throw error;
    });
    await page.goto(`${packageServer.address}/?${new URLSearchParams(query)}`);
    return page;
  };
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
