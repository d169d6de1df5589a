import { insuranceBookingPage } from '@host/backend/trip/insuranceBookingPage';
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { BookingPageResponse } from '@/booking-form/bookingRecords';
import { registerProviders } from '@/booking-form/registerProviders';
import BookingPage from '@/booking-form/StandardizedBookingForm';
import { addOnProviders } from '@/insurance/add-ons/addOnProviders';
import { addOnsScreens } from '@/insurance/add-ons/screens';
import { bookPlan } from '@/insurance/booking-provider/bookPlan';
import type { InsuranceProductInformation } from '@/insurance/booking-provider/insuranceProductInformation';
import type { InsuranceBookingPageSpec } from '@/insurance/shared/insuranceSpecs';
import { ROUTE_STD_BOOKING_FORM } from '@/shared/navigation/coreRouteNames';
import type { AddOnSpec } from '@/shared/store/bookingEntries';
import { openInsuranceScreen } from './openInsuranceScreen';

interface Opening {
  customer?: string;
  exceptions?: Record<string, number | object | undefined>;
}

const ayu = { travelerForm: { 'name.full': 'Ayu Lestari', emailAddress: 'ayu@example.com' } };

/** Opens the booking form of an insurance, whose customer has filled in all but what the insurer asks for besides. */
export async function openInsuranceBooking(
  spec: InsuranceBookingPageSpec,
  { customer = '', exceptions = {} }: Opening = {},
) {
  registerProviders({ addOns: addOnProviders });
  const answer = insuranceBookingPage(
    {
      addOnProductSpecs: [],
      currency: 'IDR',
      selectedProductSpec: { insuranceBookingPageSpec: spec },
    },
    {},
    customer,
  );
  // The backend needn't repeat all with which the form was opened.
  const information: InsuranceProductInformation | undefined =
    answer.cardDisplay?.productInformations?.[0];
  Object.assign(information?.insuranceBookingProductInformation ?? {}, {
    insuranceBookingPageSpec: { ...spec, productType: null },
  });
  const bookingPage: BookingPageResponse = {
    ...answer,
    contactDisplay: { preFillSpec: { preFillData: ayu } },
    travelerDetails: {
      travelerFormSpec: { adultCount: 1 },
      travelerPreFillSpec: { preFillSpecs: [{ preFillData: ayu }] },
    },
  };
  const opened = openInsuranceScreen(() => null, {
    customer,
    exceptions: Object.assign(exceptions, { bookingPage }),
    screens: { [ROUTE_STD_BOOKING_FORM]: BookingPage, ...addOnsScreens },
  });
  await act(async () => bookPlan(spec));
  return {
    ...opened,
    /** Presses the form's button and, if nothing is missing, confirms. Needs fake timers. */
    async book() {
      fireEvent.press(screen.getByTestId('trip_booking_form_continue'));
      await act(async () => jest.advanceTimersByTime(1000));
      const confirmation = screen.queryByText('Yes, Continue');
      if (confirmation) fireEvent.press(confirmation);
      await act(async () => jest.advanceTimersByTime(1000));
    },
    /** What each attempt to book told the insurer, by the type of the add-on. */
    getBookedAddOns: () =>
      opened
        .getSent('/createBooking')
        .map((request) =>
          Object.fromEntries(
            (request.createBookingProductSpecificAddOns as AddOnSpec[]).map((addOn) => [
              addOn.type,
              addOn,
            ]),
          ),
        ),
  };
}
