import type { Action } from 'redux';
import { type actionSetNavigationCache, SET_NAVIGATION_CACHE } from './debugSettingAction';

export const ENABLE_NAVIGATION_CACHE = 'enableNavigationCache';

export interface DebugSettingState {
  [ENABLE_NAVIGATION_CACHE]: boolean;
}

const initialState: DebugSettingState = { [ENABLE_NAVIGATION_CACHE]: false };

export function debugSettingReducer(
  state: DebugSettingState = initialState,
  action: Action,
): DebugSettingState {
  if (action.type !== SET_NAVIGATION_CACHE) return state;
  const { payload } = action as ReturnType<typeof actionSetNavigationCache>;
  return { ...state, [ENABLE_NAVIGATION_CACHE]: payload };
}
