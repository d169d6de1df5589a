import { memo } from 'react';
import { View } from 'react-native';
import { LabelledText } from '@/insurance/certificate/details/LabelledText';
import { ZNKText } from '@/kits/znk';
import { getSalutationText } from '@/shared/forms/bookingFormUtils';
import type { ReviewedContact } from './reviewRecords';
import { reviewStyles } from './reviewStyles';

interface PreIssuanceContactDetailProps {
  contact?: ReviewedContact;
}

/** Whom the policy is sent to. */
export const PreIssuanceContactDetail = memo(function PreIssuanceContactDetail({
  contact = {},
}: PreIssuanceContactDetailProps) {
  return (
    <View style={reviewStyles.block}>
      <View style={[reviewStyles.part, reviewStyles.divided]}>
        <ZNKText variant="title-3">
          {`${getSalutationText(contact.contactTitle)} ${contact.contactName ?? ''}`}
        </ZNKText>
      </View>
      <View style={reviewStyles.part}>
        <View>
          <LabelledText
            label="ins_itinerary_pre_issuance_phone_number"
            text={contact.contactPhone}
          />
        </View>
        <View>
          <LabelledText label="ins_itinerary_pre_issuance_email" text={contact.contactEmail} />
        </View>
      </View>
    </View>
  );
});
