/** The first part of every route name and of most store keys and action types. */
export const MISSION_CORE = 'Core';
export const MISSION_VACATION = 'Vacation';
export const MISSION_INSURANCE = 'Insurance';
export const MISSION_EVENT = 'Event';
export const MISSION_STD_BOOKING_FORM = 'StdBookingForm';
export const MISSION_VISA = 'Visa';
export const MISSION_CX = 'Cx';
export const MISSION_WEALTH = 'Wealth';

export const DEF_LANGUAGE = 'en';
