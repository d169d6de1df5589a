import type { Store } from 'redux';
import { mergeChanges, restoreValue } from './mergeSlices';
import { actionRehydrate } from './persistStateAction';
import { withSliceStorage } from './sliceStorage';

type Slices = Record<string, unknown>;

/** Milliseconds in which changes are gathered into one write. */
const WRITE_DEBOUNCE = 100;

export interface Persistence {
  startPersisting(): void;
  /** Saves at once what has changed, and follows the store no further. */
  stopPersisting(): void;
}

/** Brings back the slices that the phone has kept, then keeps every change of them. */
export function persistSlices(store: Store<Slices>, sliceKeys: string[]): Persistence {
  const initial = store.getState();
  const keys = [...new Set(sliceKeys)].filter((key) => Object.hasOwn(initial, key));
  /** The slices as the phone has them, as far as this store knows. */
  let saved = initial;
  let timer: ReturnType<typeof setTimeout> | undefined;
  let unsubscribe: (() => void) | undefined;

  const unsavedKeys = (state: Slices) => keys.filter((key) => state[key] !== saved[key]);

  async function restore() {
    // Without an answer the root opens all the same, with the slices that it starts from.
    const texts = await withSliceStorage((storage) => storage.recall()).catch(() => ({}));
    const stored = mapKeys(keys, (key) => restoreValue(initial[key], parse(texts, key)));
    const state = store.getState();
    saved = stored;
    store.dispatch(
      actionRehydrate(mapKeys(keys, (key) => mergeChanges(initial[key], state[key], stored[key]))),
    );
  }

  const save = () =>
    withSliceStorage(async (storage) => {
      const state = store.getState();
      const known = saved;
      const changed = unsavedKeys(state);
      if (changed.length === 0) return;
      const texts = await storage.getMany(changed);
      await storage.setMany(
        mapKeys(changed, (key) => {
          const stored = restoreValue(state[key], parse(texts, key));
          return JSON.stringify(mergeChanges(known[key], state[key], stored));
        }),
      );
      saved = { ...saved, ...mapKeys(changed, (key) => state[key]) };
    }).catch(() => {
      // The slices still count as unsaved, so the next change writes them.
    });

  function startPersisting() {
    unsubscribe ??= store.subscribe(() => {
      if (timer || unsavedKeys(store.getState()).length === 0) return;
      timer = setTimeout(() => {
        timer = undefined;
        save();
      }, WRITE_DEBOUNCE);
    });
  }

  function stopPersisting() {
    unsubscribe?.();
    unsubscribe = undefined;
    clearTimeout(timer);
    timer = undefined;
    save();
  }

  startPersisting();
  restore();
  return { startPersisting, stopPersisting };
}

function mapKeys<Value>(keys: string[], read: (key: string) => Value): Record<string, Value> {
  return Object.fromEntries(keys.map((key) => [key, read(key)]));
}

/** The value of one slice, or nothing when none is stored or its text is damaged. */
function parse(texts: Record<string, string | null | undefined>, key: string): unknown {
  try {
    return JSON.parse(texts[key] ?? 'null') ?? undefined;
  } catch {
    return undefined;
  }
}
