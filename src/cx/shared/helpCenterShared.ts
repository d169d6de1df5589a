/*
 * Keeps the customer's country, language, currency and login state in the store, together with
 * whether the share tray is visible. `actionSetLocale` reads the settings from the host and
 * dispatches them as one action, which the reducer copies into the state for the selectors to
 * read. The reducer has to be mounted under `HELPCENTER_SHARED_REDUCER`, since the selectors look
 * there. Until the settings arrive, the first three are null and the customer counts as logged
 * out.
 */
import type { Action } from 'redux';
import { UserProviderModule } from '@/platform/UserProviderModule';
import type { AppDispatch } from '@/shared/store/createAppStore';
import { HELPCENTER_SHARED_REDUCER, SET_ENABLE_TRAY, SET_LOCALE } from './cxConstants';

/** What every screen of customer service knows of its customer. */
export interface HelpCenterSharedState {
  country: string | null;
  lang: string | null;
  currentCurrency: string | null;
  /** As it was when the root opened; `withLoginState` follows it. */
  isLoggedIn: boolean;
  isShareMenuTrayVisible: boolean;
}

/**
 * Leaves the tray out, so reading the settings again can't open or close it.
 */
type Locale = Omit<HelpCenterSharedState, 'isShareMenuTrayVisible'>;
type Tray = Pick<HelpCenterSharedState, 'isShareMenuTrayVisible'>;

interface SharedAction extends Action {
  result?: Partial<HelpCenterSharedState>;
}

const initialState: HelpCenterSharedState = {
  country: null,
  lang: null,
  currentCurrency: null,
  isLoggedIn: false,
  isShareMenuTrayVisible: false,
};

export function HelpCenterSharedReducer(
  state = initialState,
  { type, result }: SharedAction,
): HelpCenterSharedState {
  if (type === SET_LOCALE) {
    // The action must carry a `result`. Its fields are picked by name, so anything else in it
    // stays out of the state.
    const { country, lang, currentCurrency, isLoggedIn } = result as Locale;
    return { ...state, country, lang, currentCurrency, isLoggedIn };
  }
  if (type === SET_ENABLE_TRAY) {
    return { ...state, isShareMenuTrayVisible: (result as Tray).isShareMenuTrayVisible };
  }
  // Other actions get the same object back, which tells subscribers that nothing has changed.
  return state;
}

/** A thunk that waits for all of these together. */
export const fetchAsyncActions =
  <Values extends readonly unknown[]>(list: readonly [...Values]) =>
  () =>
    Promise.all(list);

/** Reads the customer's settings from the host. */
export const actionSetLocale = () => async (dispatch: AppDispatch) => {
  // The names on the left must keep the order of the calls in the list. The four calls run side by
  // side, and if one rejects, nothing is dispatched and the earlier settings stay. An undefined
  // country becomes null.
  const [lang, country = null, currentCurrency, isLoggedIn] = await dispatch(
    fetchAsyncActions([
      UserProviderModule.getLanguageAsync(),
      UserProviderModule.getCountryAsync(),
      UserProviderModule.getCurrency(),
      UserProviderModule.getLoginStateAsync(),
    ]),
  );
  const result: Locale = { lang, country, currentCurrency, isLoggedIn };
  dispatch({ type: SET_LOCALE, result });
};

export const actionSetEnableTray = (result: Tray) => (dispatch: AppDispatch) =>
  dispatch({ type: SET_ENABLE_TRAY, result });

type StoreState = Record<string, unknown>;

const select =
  <Name extends keyof HelpCenterSharedState>(name: Name) =>
  (state: StoreState) =>
    (state[HELPCENTER_SHARED_REDUCER] as HelpCenterSharedState)[name];

export const helpCenterSharedSelectors = {
  getCountry: select('country'),
  getLang: select('lang'),
  getCurrentCurrency: select('currentCurrency'),
  getIsShareMenuTrayVisible: select('isShareMenuTrayVisible'),
};
