/*
 * Checks who imports whom in the source: a folder only those above it in the list, no feature another one, and
 * no file itself by way of others.
 */
import { readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';

const root = path.resolve(import.meta.dirname, '../..');

/** From the ground up. Folders in one row are strangers to each other. */
const layers = [
  ['platform'],
  ['localisation'],
  ['kits/common'],
  ['kits/znk'],
  ['kits/kz'],
  ['kits/kz-earlier'],
  ['shared'],
  ['form-kit'],
  ['saved-items'],
  ['merchandising'],
  ['view-description'],
  ['article-kit'],
  ['booking-form'],
  ['roots'],
  [
    'mono/explore',
    'cx',
    'insurance',
    'user/explore',
    'vacation',
    'promo',
    'survey',
    'universal_page',
  ],
  ['packages'],
];

/** The one feature that opens screens of another. */
const guests = { 'user/explore': 'mono/explore' };

/** The name of a module after any word that brings one: import, export … from, require. */
const moduleName = /\b(?:from|import|require)\s*\(?\s*(['"])([@.][^'"\n]*)\1/g;

/** Tests are free: they may put what they test into a page of the host. */
const files = readdirSync(path.join(root, 'src'), { recursive: true })
  .map((file) => path.posix.join('src', file.split(path.sep).join('/')))
  .filter((file) => /(?<!\.(test|d))\.tsx?$/.test(file));

/** A module's files by the name that others import it by: one, or a twin for each platform. */
const twins = new Map();
for (const file of files) {
  const name = file.replace(/(\.(web|native|android|ios))?\.tsx?$/, '');
  for (const alias of new Set([name, name.replace(/\/index$/, '')])) {
    twins.set(alias, [...(twins.get(alias) ?? []), file]);
  }
}

function importsOf(file) {
  const names = Array.from(
    readFileSync(path.join(root, file), 'utf8').matchAll(moduleName),
    ([, , name]) =>
      name.startsWith('.')
        ? path.posix.join(path.posix.dirname(file), name)
        : name.replace(/^@\//, 'src/').replace(/^@host\//, 'host/'),
  );
  return names
    .flatMap((name) => (name.startsWith('host/') ? name : (twins.get(name) ?? [])))
    .filter((imported) => imported !== file);
}

function placeOf(file) {
  for (const [height, row] of layers.entries()) {
    const folder = row.find((name) => file.startsWith(`src/${name}/`));
    if (folder) return { height, folder };
  }
  return undefined;
}

function offence(file, imported) {
  if (imported.startsWith('host/')) {
    return `${file} imports ${imported}, which no package may contain`;
  }
  const [user, used] = [placeOf(file), placeOf(imported)];
  if (!user || !used || user.folder === used.folder) return undefined;
  if (user.height < used.height) return `${file} imports ${imported} from above`;
  if (user.height > used.height || guests[user.folder] === used.folder) return undefined;
  return `${file} imports ${imported} of another feature`;
}

const imports = new Map(files.map((file) => [file, importsOf(file)]));
const offences = files
  .filter((file) => !placeOf(file))
  .map((file) => `${file} is in no folder of the list`);
for (const [file, names] of imports) {
  offences.push(...names.flatMap((name) => offence(file, name) ?? []));
}

/** Follows the imports from a file on; whoever is met again on the way closes a circle. */
const finished = new Set();
function follow(file, way) {
  if (way.includes(file)) {
    offences.push(`${[...way.slice(way.indexOf(file)), file].join(' → ')} is a circle`);
  } else if (!finished.has(file)) {
    for (const name of imports.get(file) ?? []) follow(name, [...way, file]);
    finished.add(file);
  }
}
for (const file of files) follow(file, []);

if (offences.length > 0) {
  console.error(offences.join('\n'));
  process.exitCode = 1;
}
