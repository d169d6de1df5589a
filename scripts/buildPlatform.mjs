import { execFile } from 'node:child_process';
import { existsSync } from 'node:fs';
import { copyFile, mkdir, readdir, readFile, rm, writeFile } from 'node:fs/promises';
import path from 'node:path';
import { promisify } from 'node:util';
import assetPaths from '@react-native/assets-registry/path-support.js';
import baseJSBundle from 'metro/private/DeltaBundler/Serializers/baseJSBundle';
import bundleToString from 'metro/private/lib/bundleToString';

const root = path.resolve(import.meta.dirname, '..');

/** Every module that the given ones need, themselves included. */
function reach(graph, starts) {
  const reached = new Set(starts);
  for (const file of reached) {
    for (const { absolutePath } of graph.dependencies.get(file).dependencies.values()) {
      if (absolutePath) reached.add(absolutePath);
    }
  }
  return reached;
}

/**
 * Deals the modules out to the packages. The shared one holds what it needs itself and what more than one
 * feature needs, a feature's package only what the shared one lacks.
 */
function dealModules(graph, [sharedEntry, ...featureEntries], runFirst) {
  const shared = reach(graph, [sharedEntry, ...runFirst]);
  const features = featureEntries.map((entry) => [entry, reach(graph, [entry])]);
  const seen = new Set();
  for (const file of features.flatMap(([, files]) => [...files])) {
    if (seen.has(file)) shared.add(file);
    seen.add(file);
  }
  for (const [, files] of features) for (const file of shared) files.delete(file);
  return [[sharedEntry, shared], ...features];
}

/**
 * Takes the place of Metro's own serializer, which makes one package of everything: the code that it gives is
 * a map of the packages by name.
 */
export function splitIntoPackages(createModuleId, entryPoint, preModules, graph, options) {
  const packages = new Map();
  const entries = Array.from(
    graph.dependencies.get(entryPoint).dependencies.values(),
    ({ absolutePath }) => absolutePath,
  );
  const runFirst = options.runBeforeMainModule.filter((file) => graph.dependencies.has(file));
  for (const [entry, files] of dealModules(graph, entries, runFirst)) {
    const bundle = baseJSBundle.default(entry, preModules, graph, {
      ...options,
      createModuleId,
      modulesOnly: entry !== entries[0],
      runModule: true,
      runBeforeMainModule: entry === entries[0] ? runFirst : [],
      processModuleFilter: ({ path: file }) => files.has(file) || !graph.dependencies.has(file),
    });
    packages.set(path.parse(entry).name, bundleToString.default(bundle).code);
  }
  return { code: packages, map: '{}' };
}

/** Puts the bitmaps where React Native looks for them beside a package. */
async function copyAssets(platform, folder, assets) {
  for (const asset of assets) {
    for (const [index, scale] of asset.scales.entries()) {
      const target =
        platform === 'android'
          ? path.join(
              assetPaths.getAndroidResourceFolderName(asset, scale),
              `${assetPaths.getAndroidResourceIdentifier(asset)}.${asset.type}`,
            )
          : path.join(
              assetPaths.getBasePath(asset),
              `${asset.name}${scale === 1 ? '' : `@${scale}x`}.${asset.type}`,
            );
      await mkdir(path.dirname(path.join(folder, target)), { recursive: true });
      await copyFile(asset.files[index], path.join(folder, target));
    }
  }
}

const compilers = {
  darwin: 'osx-bin/hermesc',
  linux: 'linux64-bin/hermesc',
  win32: 'win64-bin/hermesc.exe',
};

/** Writes a package, for the phones also as bytecode, which their engine opens without reading a text. */
async function writePackage(platform, folder, name, code) {
  const source = path.join(folder, `${name}.js`);
  const bytecode = path.join(folder, `${name}.hbc`);
  const isWritten = (await readFile(source, 'utf8').catch(() => '')) === code;
  if (isWritten && (platform === 'web' || existsSync(bytecode))) return;
  await writeFile(source, code);
  if (platform === 'web') return;
  const compiler = path.join(
    root,
    'node_modules/hermes-compiler/hermesc',
    compilers[process.platform],
  );
  await promisify(execFile)(compiler, ['-O', '-w', '-emit-binary', '-out', bytecode, source]);
}

/** Builds the packages of a platform into dist/<platform>. Resolves with their sizes. */
export async function buildPlatform(server, options, platform) {
  const { code: packages, assets } = await server.build(
    { ...options, platform },
    { withAssets: true },
  );
  const folder = path.join(root, 'dist', platform);
  await mkdir(folder, { recursive: true });
  for (const entry of await readdir(folder, { withFileTypes: true })) {
    if (entry.isDirectory()) await rm(path.join(folder, entry.name), { recursive: true });
  }
  await Promise.all([
    copyAssets(platform, folder, assets),
    ...Array.from(packages, ([name, code]) => writePackage(platform, folder, name, code)),
  ]);
  return Object.fromEntries(Array.from(packages, ([name, code]) => [name, code.length]));
}
