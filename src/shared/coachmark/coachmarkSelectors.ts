import { isWeb } from '@/platform/operatingSystem';
import { COACHMARK_REDUCER } from '@/shared/store/baseReducerKeys';
import { type CoachmarkState, HAS_APPEARED } from '@/shared/store/coachmarkReducer';

export interface StateWithCoachmarks {
  [COACHMARK_REDUCER]: CoachmarkState;
}

export const getCoachmarkState = (state: StateWithCoachmarks) => state[COACHMARK_REDUCER];

export const getCoachmarkHasAppeared = (state: StateWithCoachmarks) =>
  getCoachmarkState(state)[HAS_APPEARED];

/** Whether the traveller has dismissed the hint of this key. The web build shows and remembers none. */
export const isCoachmarkHasAppearedForType = (state: StateWithCoachmarks, key: string): boolean =>
  !isWeb() && getCoachmarkHasAppeared(state)[key] === true;
