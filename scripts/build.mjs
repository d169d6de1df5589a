import { buildPackages } from './buildPackages.mjs';
import { writePackages } from './writePackages.mjs';

const platforms = ['android', 'ios', 'web'];

function row(name, cells) {
  return name.padEnd(16) + cells.map((cell) => cell.padStart(12)).join('');
}

try {
  const sizes = await buildPackages(platforms, writePackages);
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
