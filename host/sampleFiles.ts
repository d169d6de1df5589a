import { existsSync } from 'node:fs';
import path from 'node:path';
import type { ReadSample } from './sampleBackend';

const folder = path.join(__dirname, 'backend');

/**
 * Reads the samples of host/backend where there are files: in the page's server and in unit tests. Names come with
 * the requests, so one that leads out of the folder finds nothing.
 */
export const readSampleFile: ReadSample = (name) => {
  const file = ['.json', '.ts']
    .map((ending) => path.join(folder, name + ending))
    .find((place) => place.startsWith(folder + path.sep) && existsSync(place));
  if (!file) return undefined;
  const content = require(file);
  return file.endsWith('.ts') ? content.default : content;
};
