const median = (values) => values.sort((a, b) => a - b)[values.length >> 1];

/**
 * Runs each contestant many times, so that whatever else the machine does meets all alike. A run gives some
 * figures by name; resolves with the median of each, for every contestant.
 */
export async function runInTurns(contestants, rounds) {
  const runs = contestants.map(() => []);
  const turns = [...contestants.keys()];
  for (let round = 0; round < rounds; round++) {
    for (const turn of round % 2 ? turns : turns.toReversed()) {
      runs[turn].push(await contestants[turn]());
    }
  }
  return runs.map((all) =>
    Object.fromEntries(
      Object.keys(all[0]).map((figure) => [figure, median(all.map((run) => run[figure]))]),
    ),
  );
}
