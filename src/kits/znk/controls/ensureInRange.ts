/** The closest number within the limits. Whatever is falsy counts as the lower one. */
export function ensureInRange(value: number | undefined, min: number, max: number) {
  if (!value || value < min) return min;
  return value > max ? max : value;
}
