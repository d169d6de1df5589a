import type { Action } from 'redux';
import { REHYDRATE } from './persistStateAction';

export interface PersistState {
  /** Whether the kept slices are back in the store. */
  rehydrate: boolean;
}

const initialState: PersistState = { rehydrate: false };

export function persistStateReducer(
  state: PersistState = initialState,
  action: Action,
): PersistState {
  return action.type === REHYDRATE ? { ...state, rehydrate: true } : state;
}
