export const SET_HAS_APPEARED = 'VELTROS/COACHMARK-TOOLTIP/SET_HAS_APPEARED';

/** `payload` is the key of the hint that the traveller has seen. */
export const actionSetCoachmarkHasAppeared = (payload: string) => ({
  type: SET_HAS_APPEARED,
  payload,
});
