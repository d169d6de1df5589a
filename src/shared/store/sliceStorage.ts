import { type AsyncStorage, createAsyncStorage } from '@react-native-async-storage/async-storage';

const DATABASE = 'quorvanta-screens';

/** Milliseconds after which a storage that doesn't answer is given up. */
const TIME_LIMIT = 2000;

let lastTurn: Promise<unknown> = Promise.resolve();

/**
 * Runs a task on the storage that the stores of all open roots share. One task runs at a time, so none
 * writes back what another has changed since it read.
 */
export function withSliceStorage<Result>(
  task: (storage: AsyncStorage) => Promise<Result>,
): Promise<Result> {
  const turn = withinTimeLimit(lastTurn.then(() => task(createAsyncStorage(DATABASE))));
  lastTurn = turn.catch(() => {});
  return turn;
}

function withinTimeLimit<Result>(task: Promise<Result>): Promise<Result> {
  return new Promise((resolve, reject) => {
    const timer = setTimeout(() => reject(new Error('The storage gives no answer.')), TIME_LIMIT);
    task.then(resolve, reject).finally(() => clearTimeout(timer));
  });
}
