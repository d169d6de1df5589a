import { StyleSheet, View } from 'react-native';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { getBookingTravelerDisplay } from '../bookingResponseSelector';
import {
  type BookingDataProps,
  type BookingResponseProps,
  withBookingData,
  withBookingResponse,
} from '../page/bookingContexts';
import { SectionTitleRow } from '../SectionTitleRow';
import { listTravelerGroups } from '../travelerSlots';
import { TravelerTypeList } from './TravelerTypeList';

const { spacing } = appResources;

/** Who travels. */
export const TravelerSection = withBookingResponse(
  withBookingData(({ bookingResponse, bookingData }: BookingResponseProps & BookingDataProps) => {
    const groups = listTravelerGroups(bookingResponse, bookingData);
    if (groups.every(({ count }) => count === 0)) return null;

    const { title } = getBookingTravelerDisplay(bookingResponse) ?? {};
    return (
      <View style={styles.section}>
        <SectionTitleRow
          title={title?.label || getText('trip_booking_form_travelers_detail')}
          required={title?.required}
        />
        {groups.map((group) => (
          <TravelerTypeList key={group.type} {...group} />
        ))}
      </View>
    );
  }),
);

const styles = StyleSheet.create({
  section: {
    paddingHorizontal: spacing.xs,
    paddingTop: spacing.ml,
    paddingBottom: spacing.xxs,
  },
});
