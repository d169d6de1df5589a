import { FETCH_METHOD, GET_HCN_RESOURCE } from './cxConstants';
import { helpCenterService } from './helpCenterService';

/** The texts around the list of phone numbers, as the help center names them. */
export const phoneNumberTextKeys = [
  'phone_number_page_header',
  'phone_number_page_footer',
  'phone_number_local_title',
  'phone_number_international_title',
] as const;

export const actionFetchPhoneNumberResource = () =>
  helpCenterService.fetch<{ results?: Record<string, string | undefined> }>(
    FETCH_METHOD,
    GET_HCN_RESOURCE,
    { hcnResourceKeys: phoneNumberTextKeys },
  );
