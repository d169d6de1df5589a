import { getText } from '@/localisation/i18nFacade';
import type { NavigationOptions } from '@/shared/navigation/types';
import { ErrorStateView } from '@/shared/pageState/ErrorStateView';
import { wrapScreen } from '@/shared/screens/wrapScreen';

/** The page on which a product's offer becomes a booking. It takes no bookings yet and says so. */
function BookingPage() {
  return <ErrorStateView />;
}

BookingPage.navigationOptions = (): NavigationOptions => ({
  title: getText('trip_booking_form_title'),
});

export const StandardizedBookingForm = wrapScreen(BookingPage);
