import { useEffect, useState } from 'react';
import type { AppStore } from './createAppStore';

/** The one store of a mounted root. What it has still to keep is saved when the root closes. */
export function useAppStore(create: () => AppStore): AppStore {
  const [store] = useState(create);
  useEffect(() => {
    store.startPersisting();
    return store.stopPersisting;
  }, [store]);
  return store;
}
