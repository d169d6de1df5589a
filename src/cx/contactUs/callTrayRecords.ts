import type { PhoneNumberData } from './data/contactUsData';

/** What stands on the button that starts a call inside the app. */
export interface InAppCallText {
  title?: string;
  description?: string;
}

/** The phone numbers of one language, under one title. */
export interface PhoneNumberSectionData {
  lang: string;
  label?: string;
  phoneNumberList: PhoneNumberData[];
}
