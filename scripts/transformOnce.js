/*
 * Metro's transformer, for a build of several platforms: a file that doesn't ask for the platform is the same
 * on all of them, and is transformed once. Metro gives a file to the same worker each time.
 */
const metro = require.resolve('metro');
const worker = require(require.resolve('metro-transform-worker', { paths: [metro] }));

/** What Metro replaces by the platform's own answer. */
const platformCheck = /Platform(\.default)?\s*\.\s*(OS|select)\b/;

const transformed = new Map();

function transform(config, root, file, source, options) {
  const transformNow = () => worker.transform(config, root, file, source, options);
  if (options.type === 'asset' || platformCheck.test(source)) return transformNow();
  const { platform, ...sharedOptions } = options;
  const key = JSON.stringify([file, sharedOptions]);
  if (!transformed.has(key)) transformed.set(key, transformNow());
  return transformed.get(key);
}

module.exports = { ...worker, transform };
