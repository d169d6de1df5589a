const SIGNS = 'ABCDEFGHIJKLM0123456789NOPQRSTUVWXYZ';

/**
 * A text that names one visit of a user in all events of that visit. It is made of the time alone, and whoever
 * reads the events compares it with earlier ones: the last digit of the time, then the time to the base of 36
 * signs, with each quotient rounded.
 */
export function createVisitId(time = Date.now()): string {
  let signs = '';
  for (let rest = time; rest > 0; rest = Math.round(rest / SIGNS.length)) {
    signs = SIGNS[rest % SIGNS.length] + signs;
  }
  return (time % 10) + signs;
}
