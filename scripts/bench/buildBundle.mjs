import path from 'node:path';
import Metro from 'metro';
import { minify, packageOptions } from '../buildPackages.mjs';

const config = Metro.mergeConfig(
  await Metro.loadConfig({ cwd: path.resolve(import.meta.dirname, '../..') }),
  { reporter: { update() {} } },
);

/**
 * One script of everything that an entry needs, made as the packages are. `replace` may give another file for a
 * module.
 */
export async function buildBundle(entry, { platform = 'web', replace = (file) => file } = {}) {
  const resolver = {
    resolveRequest(...request) {
      const resolution = config.resolver.resolveRequest(...request);
      return resolution.type === 'sourceFile'
        ? { ...resolution, filePath: replace(resolution.filePath) }
        : resolution;
    },
  };
  const bundle = await Metro.runBuild(Metro.mergeConfig(config, { resolver }), {
    entry,
    platform,
    output: {
      build: (server, options) => server.build({ ...options, ...packageOptions, runModule: true }),
      save: async () => {},
    },
  });
  return minify(bundle.code);
}
