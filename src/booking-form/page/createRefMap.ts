import type { RefCallback } from 'react';

export interface RefMap<Key, Handle> {
  /** The `ref` for the component with this key. Of two with one key, the later one counts. */
  refTo: (key: Key) => RefCallback<Handle>;
  get: (key: Key) => Handle | undefined;
  /** Of the components that are there, in the order in which their keys came first. */
  list: () => Handle[];
}

/** Knows components that come and go by a key. Nothing is drawn anew when one does. */
export function createRefMap<Key, Handle>(): RefMap<Key, Handle> {
  const handles = new Map<Key, Handle | undefined>();
  const refs = new Map<Key, RefCallback<Handle>>();

  const createRef =
    (key: Key): RefCallback<Handle> =>
    (handle) => {
      handles.set(key, handle ?? undefined);
      return () => {
        if (handles.get(key) === handle) handles.set(key, undefined);
      };
    };

  return {
    refTo(key) {
      const ref = refs.get(key) ?? createRef(key);
      refs.set(key, ref);
      return ref;
    },
    get: (key) => handles.get(key),
    list: () => [...handles.values()].filter((handle) => handle !== undefined),
  };
}
