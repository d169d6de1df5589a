/** One line of what the bench prints: how many times as much one thing takes as another. */
export interface Row {
  what: string;
  times: number;
  compared: string;
  atMost?: number;
  atLeast?: number;
}

/** One of two ways to do the same; each call does it once and resolves with the milliseconds it took. */
export type Contestant = () => number | Promise<number>;

const median = (values: number[]) => values.sort((a, b) => a - b)[values.length >> 1];

/**
 * How many times as long the second takes as the first. Both run in each round, so that whatever else the
 * machine does meets both alike, and take turns in going first, since each leaves some work behind.
 */
export async function ratio(
  first: Contestant,
  second: Contestant,
  rounds: number,
): Promise<number> {
  const contestants = [first, second];
  const ratios: number[] = [];
  for (let round = 0; round < rounds; round++) {
    const times = [0, 0];
    for (const turn of round % 2 ? [0, 1] : [1, 0]) times[turn] = await contestants[turn]();
    ratios.push(times[1] / times[0]);
  }
  return median(ratios);
}
