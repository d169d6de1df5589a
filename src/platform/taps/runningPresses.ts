import { createRunCount } from '../createRunCount';

const presses = createRunCount();

/** Of what presses have started. */
export const { noteStart, noteEnd } = presses;

/** Takes a step as soon as nothing runs that a press has started. */
export const afterPresses = presses.runAfter;

/** For tests, which may leave a press that never ends. */
export const forgetPresses = presses.forget;
