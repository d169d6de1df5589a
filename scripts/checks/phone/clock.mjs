import { setImmediate as runPromises } from 'node:timers/promises';

/**
 * The time of a phone. It stands still while code runs and jumps to the next timer once nothing else is left to do, so
 * that no page behaves otherwise on a slow or busy machine.
 */
export function createClock(onError) {
  const timers = new Map();
  let now = Date.now();
  let latestId = 0;

  function start(run, delay, isRepeated) {
    latestId += 1;
    const wait = Math.max(Number(delay) || 0, 1);
    timers.set(latestId, { run, time: now + wait, wait, isRepeated });
    return latestId;
  }

  function runNext([id, timer]) {
    now = timer.time;
    if (timer.isRepeated) timer.time += timer.wait;
    else timers.delete(id);
    try {
      timer.run();
    } catch (error) {
      onError(error);
    }
  }

  return {
    now: () => now,
    setTimeout: (run, delay, ...args) => start(() => run(...args), delay, false),
    setInterval: (run, delay, ...args) => start(() => run(...args), delay, true),
    clearTimer: (id) => void timers.delete(id),
    /** Lets so many milliseconds pass. */
    async pass(time) {
      const end = now + time;
      for (;;) {
        await runPromises();
        let next;
        for (const entry of timers) if (!next || entry[1].time < next[1].time) next = entry;
        if (!next || next[1].time > end) break;
        runNext(next);
      }
      now = end;
    },
  };
}
