import { AppState } from 'react-native';

/** Milliseconds between two looks at what can be seen. */
const INTERVAL = 250;

type Look = (number: number) => void;

const lookers = new Set<Look>();
let timer: ReturnType<typeof setInterval> | undefined;
let lookNumber = 0;

function lookAround() {
  lookNumber += 1;
  for (const look of lookers) look(lookNumber);
}

/**
 * Calls a function again and again, until the result is called. One timer serves all of them, and the number
 * of the look tells what was measured in the same one.
 */
export function onEachLook(look: Look): () => void {
  lookers.add(look);
  timer ??= setInterval(lookAround, INTERVAL);
  return () => {
    lookers.delete(look);
    if (lookers.size > 0) return;
    clearInterval(timer);
    timer = undefined;
  };
}

/** Behind another application nothing can be seen. */
export const isAppHidden = () => AppState.currentState === 'background';
