/** The closest number within the limits; the lower one wins where they cross. */
export const clamp = (value: number, minimum: number, maximum: number) =>
  Math.max(minimum, Math.min(value, maximum));
