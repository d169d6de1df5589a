import { existsSync } from 'node:fs';
import path from 'node:path';
import type { ReadSample } from './sampleBackend';

/** Reads the samples of host/backend where there are files: in the page's server and in unit tests. */
export const readSampleFile: ReadSample = (name) => {
  const file = ['.json', '.ts']
    .map((ending) => path.join(__dirname, 'backend', name + ending))
    .find((place) => existsSync(place));
  if (!file) return undefined;
  const content = require(file);
  return file.endsWith('.ts') ? content.default : content;
};
