/*
 * Renders the widgets that the provider returns and checks which plan's coverage opens from them,
 * in a row or below each other. The booking's own plan has the id 1 and the listed plans have 4101
 * and 4102, so the id in a request tells which plan was used. Coverage clicks are counted from the
 * recorded host events.
 */
import { answerFromSamples } from '@host/testing/answerFromSamples';
import { host } from '@host/testing/host';
import { renderScreen } from '@host/testing/render';
import { settleQueries } from '@host/testing/settleQueries';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { BaseBookingProductProvider } from '@/booking-form/StandardizedBookingForm';
import { insuranceMiddlewares } from '@/insurance/root/services';
import { queryClient } from '@/shared/queries/queryClient';
import { createAppStore } from '@/shared/store/createAppStore';
import { InsuranceBookingProductProvider } from './InsuranceBookingProductProvider';

/**
 * The booking type decides what a card opens, and isVertical picks the widget. The returned list
 * holds the requests sent to the backend.
 */
function open(bookingType?: string, isVertical = false) {
  const information = {
    insuranceBookingProductInformation: {
      productType: 'CANCER_VN',
      planName: 'All of it',
      planDescription: 'For life',
      insuranceBookingPageSpec: {
        bookingType,
        insurancePlanId: 1,
        insuranceSpecSpeedy: { generalSpecId: 'g1' },
      },
      productInformationList: [
        { insurancePlanId: 4101, planName: 'Stay Basic', buttonTitle: 'Details' },
        { insurancePlanId: 4102, planName: 'Stay Plus', buttonTitle: 'Details' },
      ],
    },
  };
  const sent = answerFromSamples('', { insurancePlanDetails: { planTitle: 'Stay' } });
  const provider = new InsuranceBookingProductProvider();
  renderScreen(
    () =>
      isVertical
        ? provider.createVerticalProductSummaryWidget(information)
        : provider.createHorizontalProductSummaryWidgets(information),
    { store: createAppStore({ middlewares: insuranceMiddlewares }) },
  );
  return sent;
}

const getClicks = () =>
  host.events.filter(
    (event) => 'properties' in event && event.properties.actionCategory === 'see_coverage_button',
  );

test('each card shows what its own plan covers', async () => {
  const sent = open();
  // The second card must ask for 4102, neither the first plan in the list nor the booking's own
  // plan 1.
  fireEvent.press(screen.getAllByText('Details')[1]);
  await screen.findByText('Coverage Details');
  await settleQueries(queryClient);
  expect(sent).toMatchObject([
    { path: '/v2/insurancePlanDetails', body: { insurancePlanId: 4102 } },
  ]);
  await waitFor(() => expect(getClicks()).toHaveLength(1));
});

test('an insurance brings no further product into its booking', () => {
  // Typed as the base class, so the call is checked against the signature that the booking form
  // relies on.
  const provider: BaseBookingProductProvider = new InsuranceBookingProductProvider();
  expect(provider.generateCreateBookingCrossSellProductSpec({})).toBeUndefined();
});

test('below each other, the booking’s own plan is shown', async () => {
  const sent = open(undefined, true);
  // The plan's description is in the data, but the summary leaves it out.
  expect(screen.queryByText('For life')).toBeNull();
  fireEvent.press(screen.getByTestId('ins_booking_product_summary_see_coverage_button'));
  await screen.findByText('Coverage Details');
  await settleQueries(queryClient);
  expect(sent).toMatchObject([{ body: { insurancePlanId: 1 } }]);
});

test('insurance that was added without a booking opens its benefits, each with its coverage', async () => {
  // With this booking type a card asks for the benefits by spec id and plan id, instead of for the
  // plan details.
  const sent = open('ADDON_WITHOUT_CONTEXT');
  fireEvent.press(screen.getAllByText('Details')[0]);
  fireEvent.press(await screen.findByText('If you fall ill'));
  await screen.findByText('Dangerous sports');
  expect(sent).toEqual([
    {
      path: '/v2/speedy/detail',
      body: { specId: 'g1', insurancePlanId: 4101, currency: 'IDR' },
    },
  ]);
  // Pressing "Terms" shows the terms alone, without the text about sending the form.
  fireEvent.press(screen.getByText('Terms'));
  screen.getByText('The insurance begins on the day that you leave');
  expect(screen.queryByText('Send the form with your receipts')).toBeNull();
  // Opening benefits this way does not count as a click on the coverage button.
  expect(getClicks()).toEqual([]);
});
