import type { TravelerForm, TravelerFormData } from '@/shared/store/bookingEntries';
import { GENDER_TYPE, SALUTATION_TYPE } from './bookingFormConstants';

/** The contact or a traveler, as far as somebody has entered one. */
type Entry = TravelerFormData | undefined;

export const getTravelerForm = (entry: Entry) => entry?.travelerForm;

const select =
  <Field extends keyof TravelerForm>(field: Field) =>
  (entry: Entry) =>
    getTravelerForm(entry)?.[field];

export const getTitle = select('title');
export const getFirstName = select('name.first');
export const getLastName = select('name.last');
export const getFullName = select('name.full');

/** The name as a traveler reads it, whichever fields the form has for it. */
export function getFullNameFormated(entry: Entry): string | undefined {
  if (!getTravelerForm(entry)) return undefined;
  return getFullName(entry) || `${getFirstName(entry) ?? ''} ${getLastName(entry) ?? ''}`;
}

export const getPhoneNumber = select('phoneNumber');

export function getFullPhoneNumber(entry: Entry): string | undefined {
  const phone = getPhoneNumber(entry);
  return phone && `${phone.countryCode ?? ''}${phone.phoneNumber ?? ''}`;
}

export const getEmailAddress = select('emailAddress');
export const getBirthLocation = select('birthLocation');
export const getBirthDate = select('birthDate');
export const getNationality = select('nationality');
export const getCountryOfResidence = select('countryOfResidence');
export const getAddressLines = select('addressLines');

/** As the salutation tells it. */
export function getGender(entry: Entry) {
  const title = getTitle(entry);
  if (title === SALUTATION_TYPE.MR) return GENDER_TYPE.MALE;
  if (title === SALUTATION_TYPE.MRS || title === SALUTATION_TYPE.MISS) return GENDER_TYPE.FEMALE;
  return GENDER_TYPE.OTHERS;
}

export const getDocumentType = select('travelerID.type');
export const getDocumentNo = select('travelerID.number');
export const getDocumentIssuanceLocation = select('travelerID.countryOfIssuance');
export const getDocumentIssuanceDate = select('travelerID.issuanceDate');
export const getDocumentExpirationDate = select('travelerID.expirationDate');
