import path from 'node:path';
import Metro from 'metro';

const ROUNDS = 15;
const tables = /src\/localisation\/tables\/\w+\.ts$/;

/** The shared package for a browser, with its texts or with none. */
async function buildShared(config, withTexts) {
  const empty = path.join(import.meta.dirname, 'emptyTable.ts');
  const { resolveRequest } = config.resolver;
  const resolver = {
    resolveRequest(context, name, platform) {
      const resolution = resolveRequest(context, name, platform);
      const isTable = resolution.type === 'sourceFile' && tables.test(resolution.filePath);
      return isTable && !withTexts ? { type: 'sourceFile', filePath: empty } : resolution;
    },
  };
  const { code } = await Metro.runBuild(Metro.mergeConfig(config, { resolver }), {
    entry: 'scripts/bench/start.ts',
    platform: 'web',
    output: {
      build: (server, options) => server.build({ ...options, runModule: true }),
      save: async () => {},
    },
  });
  return code;
}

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
export async function compareStartUp(browser, config) {
  const codes = [await buildShared(config, false), await buildShared(config, true)];
  const starts = [[], []];
  for (let round = 0; round < ROUNDS; round++) {
    for (const [index, code] of codes.entries()) starts[index].push(await start(browser, code));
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
