/** One of two ways to do the same; each call does it once and resolves with the milliseconds it took. */
export type Contestant = () => number | Promise<number>;

const median = (values: number[]) => values.sort((a, b) => a - b)[values.length >> 1];

/**
 * How many times as long the second takes as the first. Both take turns, so that whatever else the machine
 * does meets both alike.
 */
export async function ratio(
  first: Contestant,
  second: Contestant,
  rounds: number,
): Promise<number> {
  const times: [number[], number[]] = [[], []];
  for (let round = 0; round < rounds; round++) {
    times[0].push(await first());
    times[1].push(await second());
  }
  return median(times[1]) / median(times[0]);
}
