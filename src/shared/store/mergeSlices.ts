import { isRecord } from '@/platform/isRecord';

const kindOf = (value: unknown) => Object.prototype.toString.call(value);

/**
 * A value that two sides have changed since they agreed on `base`, with the changes of both; where both
 * changed the same, ours stays.
 */
export function mergeChanges(base: unknown, ours: unknown, theirs: unknown): unknown {
  if (ours === base) return theirs;
  if (!isRecord(base) || !isRecord(ours) || !isRecord(theirs)) return ours;
  const merged = { ...theirs };
  for (const field of Object.keys({ ...base, ...ours })) {
    if (!Object.hasOwn(ours, field)) delete merged[field];
    else if (!Object.hasOwn(theirs, field)) merged[field] = ours[field];
    else merged[field] = mergeChanges(base[field], ours[field], theirs[field]);
  }
  return merged;
}

/** A stored value; what it lacks, or holds in another kind than `current`, comes from `current`. */
export function restoreValue(current: unknown, stored: unknown): unknown {
  if (stored === undefined) return current;
  if (current === undefined || current === null) return stored;
  if (kindOf(stored) !== kindOf(current)) return current;
  if (!isRecord(current) || !isRecord(stored)) return stored;
  const restored = { ...stored };
  for (const field of Object.keys(current)) {
    restored[field] = restoreValue(current[field], stored[field]);
  }
  return restored;
}
