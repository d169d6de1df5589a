import { readFileSync } from 'node:fs';
import path from 'node:path';
import { requireTypeScript } from '../../typeScript.mjs';
import { openOnPhone } from '../phoneRuntime.mjs';

const { areas, gather } = requireTypeScript('host/areas/index.ts');
const packageOfRoot = gather('packageOfRoot');
const screens = gather('screens');

/** Every way in which the application opens a root, but for those of packages that only `npm start` builds. */
export const openings = areas
  .flatMap((area) => Object.entries(area.openings ?? {}))
  .flatMap(([group, list]) =>
    list.map((opening) => ({ ...opening, name: `${group}: ${opening.title}` })),
  )
  .filter(({ root }) => packageOfRoot[root] !== 'kit');

/** Descriptions stand in the properties by their names. Android hands them to a root as texts, an iPhone as records. */
function readDescriptions(props, platform) {
  const read = (name) => {
    const file = path.resolve(import.meta.dirname, '../../../host/descriptions', `${name}.json`);
    const text = readFileSync(file, 'utf8');
    return platform === 'android' ? text : JSON.parse(text);
  };
  const described = ['data', 'prefill', 'autofill'].filter((name) =>
    /^[\w-]+$/.test(props[name] ?? ''),
  );
  return { ...props, ...Object.fromEntries(described.map((name) => [name, read(props[name])])) };
}

/** Stands for whatever the application's own screens need of a browser to show themselves. */
const createAnything = () =>
  new Proxy(() => {}, {
    get: (_, name) => (name === Symbol.toPrimitive ? () => '' : createAnything()),
    set: () => true,
    apply: createAnything,
  });

globalThis.document = { documentElement: { lang: 'en' } };

/** What a root gets that stands in one of the application's own screens, and whether it is only a part of that. */
function askScreen(root, props, platform) {
  const element = createAnything();
  let given;
  const run = (name, launch, place) => {
    if (name === root) given = { props: launch, isPart: place !== element };
  };
  globalThis.location = { search: `?os=${platform}` };
  screens[root]({ element, props, run, messages: createAnything() });
  return given;
}

export function openOpening({ root, deepLink, props = {}, customer = '' }, platform) {
  const described = readDescriptions(props, platform);
  return openOnPhone({
    platform,
    language: 'en',
    customer,
    packages: ['shared', packageOfRoot[root]].filter(Boolean),
    root,
    ...(screens[root]
      ? askScreen(root, described, platform)
      : { props: { deepLink, ...described } }),
  });
}
