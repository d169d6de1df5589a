/** The kinds of questions that a backend's form can hold. */
export const REUSABLE_COMPONENT_TYPE = {
  TEXT: 'TEXT',
  DROPDOWN: 'DROPDOWN',
  RADIO: 'RADIO',
  CHECKBOX: 'CHECKBOX',
  DATE: 'DATE',
  FILE: 'FILE',
  TIME: 'TIME',
  DATE_TIME: 'DATE_TIME',
  /** Its choice fills other fields. */
  DROPDOWN_NESTED: 'DROPDOWN_NESTED',
  DROPDOWN_COUNTRIES: 'DROPDOWN_COUNTRIES',
  DROPDOWN_ALERT: 'DROPDOWN_ALERT',
  PHONENUMBER: 'PHONENUMBER',
  AIRPORT: 'AIRPORT',
  /** A text between the questions. */
  LABEL: 'LABEL',
  TRAVELER: 'TRAVELER',
  TRAVEL_DATE: 'TRAVEL_DATE',
} as const;

/** What a text may consist of. */
export const INPUT_FIELD_TYPE = {
  DEFAULT: 'DEFAULT',
  ALPHABETIC: 'ALPHABETIC',
  NUMERIC: 'NUMERIC',
  ALPHANUMERIC: 'ALPHANUMERIC',
  EMAIL: 'EMAIL',
} as const;

/** Where the options are shown. */
export const DROPDOWN_TYPE = { TRAY: 'TRAY', PAGE: 'PAGE', PICKER_TRAY: 'PICKER_TRAY' } as const;

export const DATE_TYPE = { DEFAULT: 'DEFAULT', CALENDAR: 'CALENDAR' } as const;

/** Either way photos are asked for. */
export const FILE_UPLOAD_TYPE = { GENERIC: 'GENERIC', PHOTO: 'PHOTO' } as const;
