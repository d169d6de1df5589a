import { CertificateRow } from '@/insurance/certificate/CertificateRow';
import { HeadsetIcon } from '@/kits/common/pictures/HeadsetIcon';
import { ZNKText } from '@/kits/znk';
import { getText } from '@/localisation/i18nFacade';
import { copyToClipboard } from '@/platform/clipboard';
import { deepLinkOpener } from '@/platform/deepLinkOpener';

export const INSURANCE_APP_CONTACT_US_SOURCE = 'Ins_app';

/** Leads to customer service, with the number of the booking on the clipboard. */
export const InsuranceContactUsButton = ({ bookingId }: { bookingId?: string }) => (
  <CertificateRow
    Icon={HeadsetIcon}
    title="ins_contact_us_button_title"
    onPress={() => {
      if (bookingId) copyToClipboard(bookingId);
      deepLinkOpener.openURL(`quorvanta://contactus?source=${INSURANCE_APP_CONTACT_US_SOURCE}`);
    }}
  >
    <ZNKText variant="ui-tiny" ink="secondary">
      {bookingId
        ? getText('ins_contact_us_button_description_single_booking_id', { bookingId })
        : getText('ins_contact_us_button_description_no_booking_id')}
    </ZNKText>
  </CertificateRow>
);
