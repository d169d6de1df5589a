import type { HostSettings } from '../standInHost';

/**
 * Puts the sample descriptions in place of their names: props={"data":"text-blocks"}. Android hands them to a root
 * as texts, an iPhone as records.
 */
export async function readDescriptions(
  props: Record<string, unknown>,
  os: HostSettings['os'],
): Promise<void> {
  for (const name of ['data', 'prefill', 'autofill']) {
    const given = props[name];
    if (typeof given !== 'string' || !/^[\w-]+$/.test(given)) continue;
    const sample = await fetch(`/host/descriptions/${given}.json`);
    if (!sample.ok) throw new Error(`There is no description named “${given}”.`);
    props[name] = await (os === 'android' ? sample.text() : sample.json());
  }
}
