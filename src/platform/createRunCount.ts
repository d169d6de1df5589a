/** Outlasts a login in between. What the host hasn't answered by then, it never will. */
const LONGEST_RUN_MS = 300_000;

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

  return {
    noteStart(guard: object): void {
      running.set(
        guard,
        setTimeout(() => noteEnd(guard), LONGEST_RUN_MS),
      );
    },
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
      running.clear();
      steps = [];
    },
  };
}
