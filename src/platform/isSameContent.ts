import { isRecord } from './isRecord';

/** Whether two values hold the same, be they one value or two that look alike. */
export function isSameContent(first: unknown, second: unknown): boolean {
  if (Object.is(first, second)) return true;
  if (first instanceof Date && second instanceof Date) {
    return first.getTime() === second.getTime();
  }
  if (Array.isArray(first) && Array.isArray(second)) {
    return (
      first.length === second.length &&
      first.every((entry, index) => isSameContent(entry, second[index]))
    );
  }
  if (!isPlain(first) || !isPlain(second)) return false;
  const names = Object.keys(first);
  return (
    names.length === Object.keys(second).length &&
    names.every((name) => Object.hasOwn(second, name) && isSameContent(first[name], second[name]))
  );
}

/** Only such records are told by what they hold; a file is not. */
export const isPlain = (value: unknown): value is Record<string, unknown> =>
  isRecord(value) && [Object.prototype, null].includes(Object.getPrototypeOf(value));
