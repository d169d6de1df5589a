/* Runs every check of the system and prints how each group went. */
import { spawn } from 'node:child_process';
import { readdirSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import path from 'node:path';
import { run } from 'node:test';
import { findChromium } from './checks/findChromium.mjs';

const root = path.resolve(import.meta.dirname, '..');
const totals = { passed: 0, failed: 0 };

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

/** Prints how a group of checks went, with the output of what failed. Resolves with whether all is well. */
async function report(name, check) {
  const start = performance.now();
  const { passed, failures } = await check();
  const seconds = ((performance.now() - start) / 1000).toFixed(1);
  totals.passed += passed;
  totals.failed += failures.length;
  const failed = failures.length > 0 ? `, ${failures.length} failed` : '';
  console.log(`${failed ? '✗' : '✓'} ${name}: ${passed} passed${failed} (${seconds} s)`);
  for (const failure of failures) console.log(`\n${failure.trim()}\n`);
  return !failed;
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

const findTests = (folder) =>
  readdirSync(path.join(root, folder))
    .filter((file) => file.endsWith('.test.mjs'))
    .map((file) => path.join(root, folder, file));

/** Opens the built packages: the browser's in Chromium, those of the phones in a stand-in for a phone. */
async function packageTests() {
  const result = { passed: 0, failures: [] };
  const files = findTests('scripts/checks');
  if (findChromium()) files.push(...findTests('scripts/checks/journeys'));
  else result.failures.push('Install a Chromium, or name its file in the variable CHROMIUM.');
  // Each file opens several pages at once.
  const concurrency = Math.ceil(availableParallelism() / 2);
  for await (const { type, data } of run({ files, concurrency })) {
    if (data.details?.type === 'suite') continue;
    if (type === 'test:pass') result.passed += 1;
    if (type === 'test:fail') {
      const { error } = data.details;
      result.failures.push(`${data.name}\n${error.cause?.stack ?? error.stack}`);
    }
  }
  return result;
}

async function checkPackages() {
  const isBuilt = await report('Build', () => command('scripts/build.mjs'));
  if (isBuilt) await report('Built packages', packageTests);
}

await Promise.all([
  report('Imports', () => command('scripts/checks/layers.mjs')),
  report('Types', () => command('node_modules/typescript/bin/tsc', '-p', '.')),
  report('Types on phones', () => command('node_modules/typescript/bin/tsc', '-p', 'src')),
  report('Style', () =>
    command('node_modules/@biomejs/biome/bin/biome', 'ci', '--colors=off', '.'),
  ),
  report('Unit tests', unitTests),
  checkPackages(),
]);

console.log(`\n${totals.passed} passed, ${totals.failed} failed`);
process.exitCode = totals.failed > 0 ? 1 : 0;
