import type { Action } from 'redux';

/** The key of the regions in the root's store. */
const LANDING_PAGE_REDUCER = 'VacationLandingPageReducer';

export interface Region {
  /** Its geo id. */
  value: string;
  label: string;
}

interface RegionState {
  homeApiResponse: {
    /** Those that can be chosen. */
    regions?: Region[];
    selectedRegion?: Region;
  };
}

const SET_HOME_API_RESPONSE = 'VACATION/LANDING_PAGE/SET_HOME_API_RESPONSE';
const SET_SELECTED_REGION = 'VACATION/LANDING_PAGE/SET_SELECTED_REGION';

export const actionSetHomeApiResponse = (payload: RegionState['homeApiResponse']) => ({
  type: SET_HOME_API_RESPONSE,
  payload,
});

export const actionSetSelectedRegion = (region: Region) => ({ type: SET_SELECTED_REGION, region });

const initialState: RegionState = { homeApiResponse: {} };

function regionReducer(state: RegionState = initialState, action?: Action): RegionState {
  if (action?.type === SET_HOME_API_RESPONSE) {
    const { payload } = action as ReturnType<typeof actionSetHomeApiResponse>;
    return { homeApiResponse: payload };
  }
  if (action?.type === SET_SELECTED_REGION) {
    const { region } = action as ReturnType<typeof actionSetSelectedRegion>;
    return { homeApiResponse: { ...state.homeApiResponse, selectedRegion: region } };
  }
  return state;
}

export const regionReducerMap = { [LANDING_PAGE_REDUCER]: regionReducer };

/** The regions of the world among which the user of this root can choose, and the chosen one. */
export const getRegions = (state: { [LANDING_PAGE_REDUCER]?: RegionState }) =>
  (state[LANDING_PAGE_REDUCER] ?? initialState).homeApiResponse;
