import { host } from '@host/testing/host';
import type { FeatureControl } from './featureControlService';
import { readFeatureGroup } from './readFeatureGroup';

const feature = (type: string, enabled = true): FeatureControl => ({
  enabled,
  properties: { type },
});
const top = feature('top');
const latest = feature('latest');

test.each<[string, unknown, Record<string, FeatureControl | Error>, object[]]>([
  [
    'the enabled ones in their order',
    ['b', 'off', 'a'],
    { a: top, b: latest, off: feature('off', false) },
    [{ type: 'latest' }, { type: 'top' }],
  ],
  ['nothing when one doesn’t exist', ['a', 'b'], { a: top }, []],
  ['nothing when one can’t be read', ['a', 'b'], { a: top, b: new Error('No connection') }, []],
  ['nothing without a list', 'a', { a: top }, []],
])('a group gives %s', async (_, group, features, expected) => {
  host.modules.QVNFeatureControl.getFeature = async (name) => {
    const answer = features[name] ?? null;
    if (answer instanceof Error) throw answer;
    return answer;
  };
  expect(await readFeatureGroup(group)).toEqual(expected);
});
