import type { ViewDescriptionNode } from './types';

const known = new WeakMap<object, boolean>();

/** What lies deeper is never drawn. */
const MAX_DEPTH = 200;

/** Whether a node is a part of a form, or has one in its children or anywhere else within it. */
export function holdsFields(value: unknown, depth = 0): boolean {
  if (typeof value !== 'object' || value === null || depth > MAX_DEPTH) return false;
  const earlier = known.get(value);
  if (earlier !== undefined) return earlier;
  // Until it is known: a node may lie in itself.
  known.set(value, false);
  const { type } = value as ViewDescriptionNode;
  const isPart = type === 'FORM' || type === 'FIELD';
  const holds = isPart || Object.values(value).some((member) => holdsFields(member, depth + 1));
  known.set(value, holds);
  return holds;
}
