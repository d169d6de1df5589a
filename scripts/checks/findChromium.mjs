import { existsSync } from 'node:fs';
import path from 'node:path';

const names = ['chromium', 'chromium-browser', 'google-chrome', 'chrome'];

/** The Chromium of this machine: the one that CHROMIUM names, or the first on the PATH. */
export function findChromium() {
  const folders = process.env.PATH.split(path.delimiter);
  const files = folders.flatMap((folder) => names.map((name) => path.join(folder, name)));
  return process.env.CHROMIUM || files.find((file) => existsSync(file));
}
