import { MISSION_CORE, MISSION_STD_BOOKING_FORM } from '@/localisation/missionConstants';

export const ROUTE_DEBUG_SETTINGS = `${MISSION_CORE}/DEBUG-SETTINGS`;
export const ROUTE_STD_BOOKING_FORM = `${MISSION_STD_BOOKING_FORM}/StandardizedBookingForm`;
export const ROUTE_VIDEO_PLAYER = `${MISSION_CORE}/VIDEO-PLAYER`;
