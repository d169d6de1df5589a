export const SET_NAVIGATION_CACHE = 'DEBUG_SETTING/SET_NAVIGATION_CACHE';

export const actionSetNavigationCache = (flag = true) => ({
  type: SET_NAVIGATION_CACHE,
  payload: flag,
});
