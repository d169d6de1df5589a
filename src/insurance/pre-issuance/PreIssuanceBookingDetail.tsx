import { memo } from 'react';
import { View } from 'react-native';
import { ZNKText } from '@/kits/znk';
import { PolicyDates } from './PolicyDates';
import type { ReviewData } from './reviewRecords';
import { reviewStyles } from './reviewStyles';

type PreIssuanceBookingDetailProps = Pick<ReviewData, 'startDate' | 'endDate' | 'bookingTitle'>;

/** The booking to which the insurance belongs. */
export const PreIssuanceBookingDetail = memo(function PreIssuanceBookingDetail({
  bookingTitle,
  ...dates
}: PreIssuanceBookingDetailProps) {
  return (
    <View style={reviewStyles.block}>
      <View style={[reviewStyles.part, reviewStyles.divided]}>
        <ZNKText variant="title-3">{bookingTitle}</ZNKText>
      </View>
      <View style={reviewStyles.part}>
        <PolicyDates {...dates} />
      </View>
    </View>
  );
});
