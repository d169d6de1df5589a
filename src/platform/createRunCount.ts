/** In minutes. Outlasts a login in between. What the host hasn't answered by then, it never will. */
const LONGEST_RUN = 5;
const MINUTE = 60_000;

/** Knows what has started and hasn't ended yet, and lets other steps wait for its end. */
export function createRunCount() {
  /** The guards of all that runs, each with its limit. */
  const running = new Map<object, ReturnType<typeof setTimeout>>();
  let steps: (() => void)[] = [];

  function noteEnd(guard: object): void {
    clearTimeout(running.get(guard));
    running.delete(guard);
    if (running.size > 0) return;
    const ready = steps;
    steps = [];
    for (const step of ready) step();
  }

  /** Counts single minutes: a timer that came due while the phone was locked runs as soon as it is unlocked. */
  function limit(guard: object, minutes: number): void {
    const goOn = () => (minutes > 1 ? limit(guard, minutes - 1) : noteEnd(guard));
    running.set(guard, setTimeout(goOn, MINUTE));
  }

  return {
    noteStart: (guard: object): void => limit(guard, LONGEST_RUN),
    noteEnd,
    /** Whether it has started before all else that runs. */
    isFirst: (guard: object): boolean => running.keys().next().value === guard,
    endAll(): void {
      for (const guard of [...running.keys()]) noteEnd(guard);
    },
    /** Takes a step as soon as nothing runs. */
    runAfter(step: () => void): void {
      if (running.size > 0) steps.push(step);
      else step();
    },
    forget(): void {
      running.forEach(clearTimeout);
      running.clear();
      steps = [];
    },
  };
}
