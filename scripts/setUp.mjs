/*
 * Makes sure that the other scripts can run: the right Node.js is there, and so are the packages. It runs
 * before anything is installed, so it may import nothing but Node's own modules.
 */
import { spawnSync } from 'node:child_process';
import { readFileSync } from 'node:fs';

const readJson = (file) => JSON.parse(readFileSync(new URL(`../${file}`, import.meta.url), 'utf8'));

function isNodeTooOld(wantedVersion) {
  const wanted = wantedVersion.split('.').map(Number);
  const found = process.versions.node.split('.').map(Number);
  const first = wanted.findIndex((number, index) => number !== found[index]);
  return first >= 0 && found[first] < wanted[first];
}

/** Whether each package is there in the version that the lock file names. */
function isInstalled() {
  try {
    const installed = readJson('node_modules/.package-lock.json').packages;
    return Object.entries(readJson('package-lock.json').packages).every(
      ([place, { version, optional }]) =>
        !place || optional || installed[place]?.version === version,
    );
  } catch {
    return false;
  }
}

const wantedNode = readJson('package.json').engines.node.replace('>=', '');
if (isNodeTooOld(wantedNode)) {
  console.error(
    `Node.js ${process.versions.node} is too old: install ${wantedNode} or a later one.`,
  );
  process.exit(1);
}
if (!isInstalled()) {
  console.log('Installing packages …');
  const { status } = spawnSync('npm ci --loglevel=error', { stdio: 'inherit', shell: true });
  process.exit(status ?? 1);
}
