import {
  COACHMARK_REDUCER,
  DEBUG_SETTING_REDUCER,
  PERSIST_STATE,
  STD_BOOKING_REDUCER,
} from './baseReducerKeys';
import { coachmarkReducer } from './coachmarkReducer';
import { debugSettingReducer } from './debugSettingReducer';
import { persistStateReducer } from './persistStateReducer';
import { stdBookingReducer } from './stdBookingReducer';

export const baseReducers = {
  [PERSIST_STATE]: persistStateReducer,
  [COACHMARK_REDUCER]: coachmarkReducer,
  [STD_BOOKING_REDUCER]: stdBookingReducer,
  [DEBUG_SETTING_REDUCER]: debugSettingReducer,
};
