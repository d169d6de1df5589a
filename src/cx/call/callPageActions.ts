import { separatePhoneNumberByCountry } from '@/cx/shared/cxUtils';
import {
  actionFetchSortableResource,
  type SortableResource,
} from '@/cx/shared/helpCenterResourceActions';
import { actionFetchPhoneNumberResource } from '@/cx/shared/phoneNumberResource';
import { demandContent } from '@/shared/queries/noContent';

export interface PhoneNumberEntry extends Omit<SortableResource, 'displayName' | 'iconUrl'> {
  /** As it is shown and dialled. */
  number: string;
  icon?: string;
}

export interface CallPageData {
  phoneNumberListLocal: PhoneNumberEntry[];
  phoneNumberListInternational: PhoneNumberEntry[];
  topDisclaimer?: string;
  bottomDisclaimer?: string;
  phoneNumberLocalTitle?: string;
  phoneNumberInternationalTitle?: string;
}

/** The texts around the numbers. */
export const actionFetchResource = async () => (await actionFetchPhoneNumberResource()).data;

export const actionFetchPhoneNumber = () => actionFetchSortableResource('quorvanta_phone_number');

export async function actionFetchDataCallPage(country: string): Promise<CallPageData> {
  const [numbers, texts] = await Promise.all([actionFetchPhoneNumber(), actionFetchResource()]);
  const entries = (demandContent(numbers).results ?? []).flatMap(
    ({ displayName, iconUrl, ...rest }): PhoneNumberEntry[] =>
      displayName ? [{ ...rest, number: displayName, icon: iconUrl }] : [],
  );
  const [phoneNumberListLocal, phoneNumberListInternational] = separatePhoneNumberByCountry(
    entries,
    country,
  );
  return {
    phoneNumberListLocal,
    phoneNumberListInternational,
    topDisclaimer: texts?.results?.phone_number_page_header,
    bottomDisclaimer: texts?.results?.phone_number_page_footer,
    phoneNumberLocalTitle: texts?.results?.phone_number_local_title,
    phoneNumberInternationalTitle: texts?.results?.phone_number_international_title,
  };
}
