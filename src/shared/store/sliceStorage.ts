import { type AsyncStorage, createAsyncStorage } from '@react-native-async-storage/async-storage';
import { withinTimeLimit } from './withinTimeLimit';

const DATABASE = 'quorvanta-screens';

type Texts = Record<string, string | null>;

interface SliceStorage extends Pick<AsyncStorage, 'getMany' | 'setMany'> {
  /** Everything that is stored, as this runtime knows it. */
  recall(): Promise<Texts>;
}

/** Nothing until the storage has been read. */
let known: Texts | undefined;

function openStorage(): SliceStorage {
  const { getAllKeys, getMany, setMany } = createAsyncStorage(DATABASE);
  return {
    getMany,

    async recall() {
      known ??= await getMany(await getAllKeys());
      return known;
    },

    async setMany(texts) {
      await setMany(texts);
      if (known) known = { ...known, ...texts };
    },
  };
}

/** Reads the storage as the application starts, so that no root has to wait for it. */
export function loadSlices(): Promise<unknown> {
  known = undefined;
  return withSliceStorage((storage) => storage.recall()).catch(() => {
    // The next root tries again.
  });
}

let lastTurn: Promise<unknown> = Promise.resolve();

/**
 * Runs a task on the storage that the stores of all open roots share. One task runs at a time, so none
 * writes back what another has changed since it read.
 */
export function withSliceStorage<Result>(
  task: (storage: SliceStorage) => Promise<Result>,
): Promise<Result> {
  const turn = withinTimeLimit(lastTurn.then(() => task(openStorage())));
  lastTurn = turn.catch(() => {});
  return turn;
}
