/** Outlasts a login in between. What the host hasn't answered by then, it never will. */
const LONGEST_RUN_MS = 300_000;

/** The guards of what presses have started and what hasn't ended yet, each with its limit. */
const running = new Map<object, ReturnType<typeof setTimeout>>();
let steps: (() => void)[] = [];

export function noteStart(guard: object): void {
  running.set(
    guard,
    setTimeout(() => noteEnd(guard), LONGEST_RUN_MS),
  );
}

export function noteEnd(guard: object): void {
  clearTimeout(running.get(guard));
  running.delete(guard);
  if (running.size > 0) return;
  const ready = steps;
  steps = [];
  for (const step of ready) step();
}

/** Takes a step as soon as nothing runs that a press has started. */
export function afterPresses(step: () => void): void {
  if (running.size > 0) steps.push(step);
  else step();
}

/** For tests, which may leave a press that never ends. */
export function forgetPresses(): void {
  running.clear();
  steps = [];
}
