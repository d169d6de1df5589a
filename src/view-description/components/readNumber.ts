/** A number that a node may also give as a text: undefined where it gives none. */
export function readNumber(value: unknown): number | undefined {
  const number = value == null || value === '' ? Number.NaN : Number(value);
  return Number.isFinite(number) ? number : undefined;
}
