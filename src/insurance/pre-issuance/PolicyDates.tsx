import { View } from 'react-native';
import { LabelledText } from '@/insurance/certificate/details/LabelledText';

interface PolicyDatesProps {
  startDate?: string;
  endDate?: string;
}

/** The first and the last day of a policy. */
export const PolicyDates = ({ startDate, endDate }: PolicyDatesProps) => (
  <>
    <View>
      <LabelledText
        label="ins_itinerary_pre_issuance_detail_section_coverage_start_date"
        text={startDate}
      />
    </View>
    <View>
      <LabelledText
        label="ins_itinerary_pre_issuance_detail_section_coverage_end_date"
        text={endDate}
      />
    </View>
  </>
);
