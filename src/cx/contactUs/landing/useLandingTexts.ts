import { useMemo } from 'react';
import type { TextsByKey } from '@/cx/contactUs/data/contactUsData';
import type { ContentTexts } from '@/shared/content/useContentResource';
import { getOtherChannelTexts } from './otherChannelTexts';

/** The texts that stand around the phone numbers of the call tray. */
export interface PhoneTrayCRText {
  headerText?: string;
  footerText?: string;
  localPhoneNumberTitle?: string;
  internationalPhoneNumberTitle?: string;
  phoneNumberTitleSubLabel?: string;
}

/** The backend's texts, sorted by the section that shows them. */
export const useLandingTexts = (
  contentTexts?: ContentTexts | null,
  phoneNumberTexts?: TextsByKey | null,
) =>
  useMemo(() => {
    const pageTexts = contentTexts?.ContactUsPage;
    const phoneTrayCRText: PhoneTrayCRText = {
      headerText: phoneNumberTexts?.phone_number_page_header,
      footerText: phoneNumberTexts?.phone_number_page_footer,
      localPhoneNumberTitle: phoneNumberTexts?.phone_number_local_title,
      internationalPhoneNumberTitle: phoneNumberTexts?.phone_number_international_title,
      phoneNumberTitleSubLabel: pageTexts?.PhoneNumberTray_PhoneNumberSection_IncursFee,
    };
    return {
      complaintsText: contentTexts?.MCP_Comp_LandingContactUs_ConsumerComplaints?.text,
      bookingCardCRText: pageTexts,
      phoneTrayCRText,
      otherChannelCRText: getOtherChannelTexts(pageTexts),
      otherChannelMaintenanceCRText: contentTexts?.ContactUsPage_maintenance,
    };
  }, [contentTexts, phoneNumberTexts]);
