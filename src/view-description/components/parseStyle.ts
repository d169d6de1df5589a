import type { TextStyle } from 'react-native';
import { R } from '@/kits/znk';

type Presets = Record<string, TextStyle>;

const NONE = {};

/** The style of a typography preset: one of the kit's, else one of `extra`, else none. */
export function parseStyle(name: unknown = '', extra: Presets = NONE): TextStyle {
  const presets = [R.typography as unknown as Presets, extra].find(
    (table) => typeof name === 'string' && Object.hasOwn(table, name),
  );
  return presets ? presets[name as string] : NONE;
}
