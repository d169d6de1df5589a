import { PERSIST_STATE } from './baseReducerKeys';

export const REHYDRATE = `${PERSIST_STATE}/REHYDRATE`;

/** Puts slices back into the store as the phone has kept them. */
export const actionRehydrate = (slices: Record<string, unknown>) => ({ type: REHYDRATE, slices });
