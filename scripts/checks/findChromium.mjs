import { execFileSync } from 'node:child_process';
import {
  existsSync,
  mkdirSync,
  mkdtempSync,
  readFileSync,
  renameSync,
  writeFileSync,
} from 'node:fs';
import path from 'node:path';

const root = path.resolve(import.meta.dirname, '../..');
const names = ['chromium', 'chromium-browser', 'google-chrome', 'chrome'];

function findInstalled() {
  const folders = process.env.PATH.split(path.delimiter);
  const files = folders.flatMap((folder) => names.map((name) => path.join(folder, name)));
  return process.env.CHROMIUM || files.find((file) => existsSync(file));
}

/** Nothing but the typeface that lies beside this file. */
const fonts = '<fontconfig><dir prefix="relative">fonts</dir></fontconfig>';

/** Unpacks the Chromium that was installed with the other packages, and the libraries that it needs. */
function unpack(folder) {
  mkdirSync(path.dirname(folder), { recursive: true });
  // Whoever looks for it meanwhile must not find half of it.
  const unfinished = mkdtempSync(`${folder}-`);
  const script =
    "import('@sparticuz/chromium').then((chromium) => chromium.default.executablePath())";
  execFileSync(process.execPath, ['-e', script], {
    cwd: root,
    // Only where it believes to be does the package unpack the libraries too.
    env: { ...process.env, TMPDIR: unfinished, AWS_LAMBDA_JS_RUNTIME: 'nodejs22.x' },
  });
  writeFileSync(path.join(unfinished, 'fonts/fonts.conf'), fonts);
  if (!existsSync(folder)) renameSync(unfinished, folder);
}

function findUnpacked() {
  const manifest = path.join(root, 'node_modules/@sparticuz/chromium/package.json');
  const { version } = JSON.parse(readFileSync(manifest, 'utf8'));
  const folder = path.join(root, '.cache/chromium', version);
  const executablePath = path.join(folder, 'chromium');
  const env = {
    ...process.env,
    FONTCONFIG_PATH: path.join(folder, 'fonts'),
    LD_LIBRARY_PATH: path.join(folder, 'al2023/lib'),
  };
  try {
    if (!existsSync(folder)) unpack(folder);
    execFileSync(executablePath, ['--version'], { env, stdio: 'ignore' });
    return { executablePath, env };
  } catch {
    return undefined;
  }
}

/**
 * How to launch a Chromium: the one that CHROMIUM names, or the first on the PATH, or the one among the
 * packages, which runs on most Linux machines. Without any of them, nothing.
 */
export function findChromium() {
  const executablePath = findInstalled();
  return executablePath ? { executablePath } : findUnpacked();
}
