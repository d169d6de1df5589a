import { execFile } from 'node:child_process';
import path from 'node:path';
import { promisify } from 'node:util';

const platforms = ['android', 'ios', 'web'];

async function build(platform) {
  const script = path.join(import.meta.dirname, 'buildPlatform.mjs');
  const { stdout } = await promisify(execFile)(process.execPath, [script, platform]);
  return JSON.parse(stdout);
}

function row(name, cells) {
  return name.padEnd(16) + cells.map((cell) => cell.padStart(12)).join('');
}

try {
  const sizes = await Promise.all(platforms.map(build));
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
  console.error(error.stderr || error);
  process.exitCode = 1;
}
