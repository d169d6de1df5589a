import type { Action } from 'redux';
import { type actionSetCoachmarkHasAppeared, SET_HAS_APPEARED } from './coachmarkAction';

export const HAS_APPEARED = 'hasAppeared';

/** Which hints the traveller has seen, by coachmark key. */
export interface CoachmarkState {
  [HAS_APPEARED]: Record<string, true>;
}

const initialState: CoachmarkState = { [HAS_APPEARED]: {} };

export function coachmarkReducer(
  state: CoachmarkState = initialState,
  action?: Action,
): CoachmarkState {
  if (action?.type !== SET_HAS_APPEARED) return state;
  const { payload } = action as ReturnType<typeof actionSetCoachmarkHasAppeared>;
  return { ...state, [HAS_APPEARED]: { ...state[HAS_APPEARED], [payload]: true } };
}
