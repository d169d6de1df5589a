/*
 * Runs every check of the system. Needs nothing installed beforehand but Node.js and Chromium, so nothing
 * but Node's own modules may be imported here at the start.
 */
import { spawn } from 'node:child_process';
import { readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';
import { run } from 'node:test';

const root = path.resolve(import.meta.dirname, '..');
const readJson = (file) => JSON.parse(readFileSync(path.join(root, file), 'utf8'));
const totals = { passed: 0, failed: 0 };

function isNodeTooOld() {
  const wanted = readJson('package.json').engines.node.replace('>=', '').split('.').map(Number);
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

/** Runs a program of Node.js to its end. */
function execute(script, ...args) {
  const child = spawn(process.execPath, [path.join(root, script), ...args], { cwd: root });
  const output = { stdout: '', stderr: '' };
  for (const stream of ['stdout', 'stderr']) {
    child[stream].setEncoding('utf8').on('data', (text) => {
      output[stream] += text;
    });
  }
  return new Promise((resolve) => {
    child.on('close', (code) => resolve({ ...output, isGood: code === 0 }));
  });
}

/** Prints how a group of checks went, with the output of what failed. */
async function report(name, check) {
  const start = performance.now();
  const { passed, failures } = await check();
  const seconds = ((performance.now() - start) / 1000).toFixed(1);
  totals.passed += passed;
  totals.failed += failures.length;
  const failed = failures.length > 0 ? `, ${failures.length} failed` : '';
  console.log(`${failed ? '✗' : '✓'} ${name}: ${passed} passed${failed} (${seconds} s)`);
  for (const failure of failures) console.log(`\n${failure.trim()}\n`);
}

async function command(script, ...args) {
  const { stdout, stderr, isGood } = await execute(script, ...args);
  return isGood ? { passed: 1, failures: [] } : { passed: 0, failures: [stdout + stderr] };
}

async function unitTests() {
  const { stdout, stderr } = await execute('node_modules/jest/bin/jest.js', '--json');
  let result;
  try {
    result = JSON.parse(stdout);
  } catch {
    return { passed: 0, failures: [stdout + stderr] };
  }
  const failures = result.testResults.flatMap(({ name, message, assertionResults }) => {
    const failed = assertionResults.filter(({ status }) => status === 'failed');
    // A file that can't be run has no failed test of its own.
    return failed.length === 0 && message
      ? `${path.relative(root, name)}\n${message}`
      : failed.map((test) =>
          [path.relative(root, name), test.fullName, ...test.failureMessages].join('\n'),
        );
  });
  return { passed: result.numPassedTests, failures };
}

async function browserTests() {
  const { findChromium } = await import('./browser/browser.mjs');
  if (!findChromium()) {
    const advice = 'There is no Chromium: install it, or name its file in the variable CHROMIUM.';
    return { passed: 0, failures: [advice] };
  }
  const folder = path.join(import.meta.dirname, 'browser');
  const files = readdirSync(folder).filter((file) => file.endsWith('.test.mjs'));
  const result = { passed: 0, failures: [] };
  const tests = run({ files: files.map((file) => path.join(folder, file)), concurrency: true });
  for await (const { type, data } of tests) {
    if (type === 'test:pass') result.passed += 1;
    if (type === 'test:fail') {
      const { error } = data.details;
      result.failures.push(`${data.name}\n${error.cause?.stack ?? error.stack}`);
    }
  }
  return result;
}

if (isNodeTooOld()) {
  console.error(
    `Node.js ${process.versions.node} is too old: install ${readJson('package.json').engines.node}.`,
  );
  process.exit(1);
}
if (!isInstalled()) {
  console.log('Installing packages …');
  const { status } = await new Promise((resolve) => {
    spawn('npm', ['ci', '--loglevel=error'], { cwd: root, stdio: 'inherit', shell: true }).on(
      'close',
      (status) => resolve({ status }),
    );
  });
  if (status !== 0) process.exit(1);
}

await Promise.all([
  report('Types', () => command('node_modules/typescript/bin/tsc', '-p', '.')),
  report('Style', () => command('node_modules/@biomejs/biome/bin/biome', 'ci', '.')),
  report('Unit tests', unitTests),
  report('Packages', () => command('scripts/build.mjs')),
]);
await report('Browser', browserTests);

console.log(`\n${totals.passed} passed, ${totals.failed} failed`);
process.exitCode = totals.failed > 0 ? 1 : 0;
