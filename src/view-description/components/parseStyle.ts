import type { TextStyle } from 'react-native';
import { R } from '@/kits/znk';

type Presets = Record<string, TextStyle>;

const NONE = {};

/** The style of a typography preset: one of the kit's, else one of `extra`, else none. */
export function parseStyle(name?: unknown, extra: Presets = NONE): TextStyle {
  if (typeof name !== 'string') return NONE;
  const ofKit = R.typography as unknown as Presets;
  if (Object.hasOwn(ofKit, name)) return ofKit[name];
  return Object.hasOwn(extra, name) ? extra[name] : NONE;
}
