import {
  type Action,
  applyMiddleware,
  combineReducers,
  legacy_createStore as createStore,
  type Reducer,
  type Store,
} from 'redux';
import { baseMiddlewares } from '@/shared/services/fetcherMiddleware';
import { COACHMARK_REDUCER, DEBUG_SETTING_REDUCER } from './baseReducerKeys';
import { baseReducers } from './baseReducers';
import { type Persistence, persistSlices } from './persistence';
import { type actionRehydrate, REHYDRATE } from './persistStateAction';
import type { AppStoreOptions, FetchAction, FetchResult } from './types';

type RootState = Record<string, unknown>;

/** What a store's actions may dispatch: a request, a function or a plain record. */
export interface AppDispatch {
  <Body>(action: FetchAction<Body>): Promise<FetchResult<Body>>;
  <Result>(action: (dispatch: AppDispatch, getState: () => RootState) => Result): Result;
  <PlainAction extends Action>(action: PlainAction): PlainAction;
}

export type AppStore = Omit<Store<RootState>, 'dispatch'> & Persistence & { dispatch: AppDispatch };

/** A store with the slices, clients and kept state that all roots share, beside the root's own. */
export function createAppStore({
  reducers,
  middlewares = [],
  initialState = {},
  persistReducerKeys = [],
}: AppStoreOptions = {}): AppStore {
  const slices: AppStoreOptions['reducers'] = { ...baseReducers, ...reducers };
  const store = createStore(
    restoring(combineReducers(slices)),
    initialState,
    applyMiddleware(...baseMiddlewares, ...middlewares),
  );
  const keptKeys = [COACHMARK_REDUCER, DEBUG_SETTING_REDUCER, ...persistReducerKeys];
  return Object.assign(store, persistSlices(store, keptKeys)) as AppStore;
}

/** Lays restored slices over the state before its reducers see that they are back. */
function restoring(reducer: Reducer<RootState>): Reducer<RootState> {
  return (state, action) => {
    if (action.type !== REHYDRATE) return reducer(state, action);
    const { slices } = action as ReturnType<typeof actionRehydrate>;
    return reducer({ ...state, ...slices }, action);
  };
}
