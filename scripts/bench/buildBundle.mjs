import path from 'node:path';
import Metro from 'metro';

const config = Metro.mergeConfig(
  await Metro.loadConfig({ cwd: path.resolve(import.meta.dirname, '../..') }),
  { reporter: { update() {} } },
);

/** One script for a browser of everything that an entry needs. `replace` may give another file for a module. */
export async function buildBundle(entry, replace = (file) => file) {
  const resolver = {
    resolveRequest(...request) {
      const resolution = config.resolver.resolveRequest(...request);
      return resolution.type === 'sourceFile'
        ? { ...resolution, filePath: replace(resolution.filePath) }
        : resolution;
    },
  };
  const { code } = await Metro.runBuild(Metro.mergeConfig(config, { resolver }), {
    entry,
    platform: 'web',
    output: {
      build: (server, options) => server.build({ ...options, runModule: true }),
      save: async () => {},
    },
  });
  return code;
}
