import { readFileSync, statSync } from 'node:fs';
import { createRequire } from 'node:module';
import path from 'node:path';
import { transformSync } from '@babel/core';

const root = path.resolve(import.meta.dirname, '..');
const require = createRequire(import.meta.url);

/** Gives a function that compiles files as Babel's options say, each anew only once it has changed. */
export function createCompiler(options) {
  const compiled = new Map();
  return (file) => {
    const { mtimeMs } = statSync(file);
    if (compiled.get(file)?.mtimeMs !== mtimeMs) {
      const { code } = transformSync(readFileSync(file, 'utf8'), { ...options, filename: file });
      compiled.set(file, { mtimeMs, code });
    }
    return compiled.get(file).code;
  };
}

const compile = createCompiler({ cwd: root });
require.extensions['.ts'] = (module, file) => module._compile(compile(file), file);

/** Loads one of our own modules into Node.js. */
export const requireTypeScript = (file) => require(path.join(root, file));

/** Modules of this folder are read anew when they are next required. */
export function forgetModules(folder) {
  for (const file of Object.keys(require.cache)) {
    if (file.startsWith(path.join(root, folder) + path.sep)) delete require.cache[file];
  }
}
