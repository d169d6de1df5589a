import { availableParallelism } from 'node:os';
import path from 'node:path';
import Metro from 'metro';
import { buildPlatform, splitIntoPackages } from './buildPlatform.mjs';

const platforms = ['android', 'ios', 'web'];
const root = path.resolve(import.meta.dirname, '..');

function row(name, cells) {
  return name.padEnd(16) + cells.map((cell) => cell.padStart(12)).join('');
}

let sizes;
const usual = await Metro.loadConfig({ cwd: root });
const config = Metro.mergeConfig(usual, {
  maxWorkers: availableParallelism(),
  reporter: { update() {} },
  serializer: {
    // Each platform numbers its modules anew: its packages don't depend on which platform was first.
    customSerializer: (...bundle) =>
      splitIntoPackages(usual.serializer.createModuleIdFactory(), ...bundle),
  },
  transformerPath: path.join(import.meta.dirname, 'transformOnce.js'),
});
try {
  await Metro.runBuild(config, {
    entry: 'scripts/allPackages.js',
    output: {
      // One server builds every platform, so that they share its workers.
      async build(server, options) {
        sizes = await Promise.all(
          platforms.map((platform) => buildPlatform(server, options, platform)),
        );
      },
    },
  });
  console.log(row('package', platforms));
  for (const name of Object.keys(sizes[0])) {
    console.log(
      row(
        name,
        sizes.map((size) => `${(size[name] / 1000).toFixed(1)} kB`),
      ),
    );
  }
} catch (error) {
  console.error(error);
  process.exitCode = 1;
}
