import { MISSION_CORE } from '@/localisation/missionConstants';

export const PERSIST_STATE = `${MISSION_CORE}/Persist`;
export const COACHMARK_REDUCER = 'coachmark';
export const STD_BOOKING_REDUCER = 'stdBooking';
export const DEBUG_SETTING_REDUCER = 'debugSetting';
