import { PERSIST_STATE } from './baseReducerKeys';
import type { PersistState } from './persistStateReducer';

interface PersistedRootState {
  [PERSIST_STATE]?: PersistState;
}

export const getPersistState = (state: PersistedRootState) => state[PERSIST_STATE];

export const getIsPersisted = (state: PersistedRootState): boolean =>
  getPersistState(state)?.rehydrate ?? false;
