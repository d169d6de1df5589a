/*
 * Calls the hooks of the booking provider by hand, without mounting a booking form, and gives real
 * values just to the arguments a test depends on. The first test follows one booking from page
 * load to payment and reads the native calls and events that the host recorded. The other two
 * cover the request for a customer's identity and the address rows of a traveler.
 */
import { callsTo, host } from '@host/testing/host';
import { render, screen, waitFor } from '@testing-library/react-native';
import { View } from 'react-native';
import type { BookingActionAccessor, BookingDataType } from '@/booking-form/bookingRecords';
import { InsuranceBookingProvider } from './InsuranceBookingProvider';

const data = {} as BookingDataType;

/**
 * The inner productType selects the life funnel, which is why the event names expected below start
 * with life_insurance.
 */
const information = {
  cardDisplayType: 'INSURANCE',
  totalPrice: { amount: 50_000, currency: 'IDR' },
  insuranceBookingProductInformation: {
    planName: 'Stay Plus',
    insuranceBookingPageSpec: {
      productType: 'LIFE',
      insurancePlanId: 12,
      insuranceSpecLife: {
        birthDate: { year: 1997, month: 3, day: 2 },
        coverageSelected: { coverageDuration: 5 },
      },
    },
  },
} as const;

test('a booked insurance is paid for at once, while the partners still hear of it', async () => {
  const provider = new InsuranceBookingProvider();
  provider.onBookingPageLoaded({ cardDisplay: { productInformations: [information] } }, data);
  // The page has to be loaded first: that call stores the product which the booked event is built
  // from.
  provider.onProceedToPostBookingPage(
    { bookingId: '1190337214', auth: 'a', invoiceId: '88', payAuth: 'p' },
    data,
  );
  const { PAYMENT_INSURANCE } = host.modules.QVNScreenNavigation;
  // The native call takes its values by position, with invoiceId ahead of auth and payAuth last.
  expect(callsTo('QVNScreenNavigation', 'navigateToPayment')).toEqual([
    ['1190337214', '88', 'a', PAYMENT_INSURANCE, 'p'],
  ]);
  // The events arrive asynchronously, so the test waits for them. Those without an event name in
  // their properties are filtered out before the order is compared.
  await waitFor(() =>
    expect(
      host.events.map((event) => 'properties' in event && event.properties.event).filter(Boolean),
    ).toEqual(['life_insurance_booking_form_displayed', 'life_insurance_booked']),
  );
  expect(provider.generateCreateBookingMainProductSpec(information).getSpec()).toEqual({
    productType: 'INSURANCE',
    insuranceBookingPageSpec:
      information.insuranceBookingProductInformation.insuranceBookingPageSpec,
  });
});

test('who has to prove who they are does so in the add-on of that type', () => {
  const setAddOnSpec = jest.fn();
  const accessor = {} as BookingActionAccessor;
  const refuse = (errors?: { id: string; errorCode: string }[]) =>
    new InsuranceBookingProvider().onProductErrorFromCreateBookingResponse(
      {},
      undefined,
      false,
      'PRIMARY',
      data,
      { errors },
      setAddOnSpec,
      accessor,
    );
  refuse();
  // Neither a response without errors nor an error with another id may set an add-on.
  refuse([{ id: 'INSURANCE_PHOTOS', errorCode: 'x' }]);
  expect(setAddOnSpec).not.toHaveBeenCalled();

  const type = 'INSURANCE_HEALTH_USER_AUTH';
  refuse([{ id: type, errorCode: 'token' }]);
  expect(setAddOnSpec).toHaveBeenCalledWith(
    type,
    expect.objectContaining({
      id: type,
      type,
      insuranceHealthUserAuthAddOn: {
        requireOTP: true,
        MFA_REQUEST: true,
        token: 'token',
        bookingActionAccessor: accessor,
      },
    }),
  );
});

test('the address of a traveler is listed as far as it is known', () => {
  // Taken off its instance, the method still works because it doesn't use this.
  const { createTravelerDetailExtensionWidget: list } = new InsuranceBookingProvider();
  expect(list({ travelerForm: {} })).toBeNull();
  // The form is there but has no address, which also gives null instead of an empty list.
  expect(list({ 'INSURANCE.TF': {} })).toBeNull();
  render(<View>{list({ 'INSURANCE.TF': { addressNestedSelectField: { city: 'Ubud' } } })}</View>);
  screen.getByText('City (Address)');
  screen.getByText('Ubud');
  expect(screen.queryByText('Province (Address)')).toBeNull();
});
