import { useEffect } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import {
  ROUTE_INSURANCE_PLAN_LIST,
  ROUTE_INSURANCE_SPEEDY_LIST,
} from '@/insurance/root/insuranceRouteNames';
import {
  type InsuranceProductType,
  SPEEDY_CHANNEL_TYPE,
} from '@/insurance/shared/insuranceConstants';
import { useInsuranceRequest } from '@/insurance/shared/insuranceRequest';
import { CalendarIcon } from '@/kits/common/pictures/CalendarIcon';
import { restAtCards } from '@/kits/common/scroll/restAtCards';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { useNavigationCompat } from '@/shared/navigation/navigationCompat';
import { KeptPlace } from '@/shared/pageState/KeptPlace';
import { useLoad } from '@/shared/pageState/useLoad';
import { demandContent } from '@/shared/queries/noContent';
import { ErrorRetrySection } from './ErrorRetrySection';
import type { InsuranceLandingTracking } from './InsuranceLandingTracking';
import { fetchUpcomingTrip, type UpcomingTripItem } from './landingPageActions';
import { TripFrame } from './TripFrame';
import {
  cardWidth,
  LIST_INSET,
  PADDING_HORIZONTAL,
  SPACE_BETWEEN_CARD,
  TRIP_HEIGHT,
} from './tripCardSize';
import { UpcomingTripCard } from './UpcomingTripCard';
import { UpcomingTripShimmer } from './UpcomingTripShimmer';

interface UpcomingListProps {
  tracking: InsuranceLandingTracking;
}

/** The trips of a customer, each of which leads to its insurance. */
export function UpcomingList({ tracking }: UpcomingListProps) {
  const navigation = useNavigationCompat();
  const fetchTrips = useInsuranceRequest(fetchUpcomingTrip);
  const { trigger, isError, result, retry } = useLoad(async () => {
    const answer = await fetchTrips();
    return demandContent(answer?.upcomingTrip);
  });

  useEffect(() => {
    trigger();
  }, [trigger]);

  const openInsurance = (item: UpcomingTripItem, index: number) => {
    // A trip that is pressed while another one opens stays closed, so it doesn't count.
    if (!navigation.isFocused()) return;
    const { agentBookingId, productType, bookingType } = item;
    tracking.trackUpcomingItemClick(item, index);
    const trip = {
      bookingid: agentBookingId,
      producttype: productType,
      agentBookingId,
      // What isn't one of insurance's own products gets add-ons.
      productType: productType as InsuranceProductType,
    };
    if (bookingType) {
      const channelType = SPEEDY_CHANNEL_TYPE.WITH_CONTEXT;
      navigation.push(ROUTE_INSURANCE_SPEEDY_LIST, { ...trip, channelType });
    } else navigation.push(ROUTE_INSURANCE_PLAN_LIST, trip);
  };

  if (isError) {
    return (
      <ErrorRetrySection
        title={getText('ins_upcoming_trip_error_title')}
        retry={retry}
        style={styles.error}
      />
    );
  }
  return (
    <KeptPlace>
      {result ? <Trips trips={result} onPress={openInsurance} /> : <UpcomingTripShimmer />}
    </KeptPlace>
  );
}

interface TripsProps {
  trips: UpcomingTripItem[];
  onPress: (item: UpcomingTripItem, index: number) => void;
}

function Trips({ trips, onPress }: TripsProps) {
  if (trips.length === 0) {
    return (
      <TripFrame icon={<CalendarIcon accentColor={color.uiDarkSecondary} />} style={styles.noTrip}>
        <ZNKText variant="ui-tiny">{getText('ins_upcoming_trip_empty_text')}</ZNKText>
      </TripFrame>
    );
  }
  const width = cardWidth(trips.length);
  return (
    <FlatList
      {...restAtCards(width + SPACE_BETWEEN_CARD, PADDING_HORIZONTAL)}
      data={trips}
      // One booking may hold several trips.
      keyExtractor={({ agentBookingId }, index) => `${agentBookingId} ${index}`}
      contentContainerStyle={styles.row}
      renderItem={({ item, index }) => (
        <UpcomingTripCard item={item} index={index} onPress={onPress} cardWidth={width} />
      )}
    />
  );
}

const { color } = appResources;

const styles = StyleSheet.create({
  row: { paddingHorizontal: LIST_INSET },
  noTrip: { marginHorizontal: PADDING_HORIZONTAL },
  error: { height: TRIP_HEIGHT, marginHorizontal: PADDING_HORIZONTAL },
});
