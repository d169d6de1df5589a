import { answerFromSamples } from '@host/testing/answerFromSamples';
import { callsTo, setPlatform } from '@host/testing/host';
import { renderScreen } from '@host/testing/render';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { insuranceMiddlewares } from '@/insurance/root/services';
import type { RouteParams } from '@/shared/navigation/types';
import { createAppStore } from '@/shared/store/createAppStore';
import { InsurancePreIssuance } from './InsurancePreIssuance';
import { ZNKInsurancePreIssuance } from './ZNKInsurancePreIssuance';

const review = {
  insuranceTitle: 'To Tokyo',
  showYourBooking: true,
  insuranceInsuredPersonList: [
    { personTitle: 'MRS', personName: 'Ayu', personType: 'ADULT' },
    { personTitle: 'DR', personName: 'Bima', personType: null },
  ],
};

const price = (amount: number) => ({ amount, currency: 'IDR' });
const onAndroid = {
  insuranceReviewResponse: review,
  invoiceRendering: {
    orderEntryRenderingList: [{ title: 'Travel Full', totalPriceCurrencyValue: price(90_000) }],
    unpaidAmountCurrencyValue: price(50_000),
  },
};
const onIos = {
  insuranceReview: review,
  invoiceRendering: {
    orderEntries: [{ title: 'Travel Full', price: 'Rp\u00a090.000' }],
    unpaid: 'Rp\u00a050.000',
  },
};

test.each([
  { os: 'android', data: JSON.stringify(onAndroid) },
  { os: 'ios', data: onIos },
] as const)('inside the page of an $os host the review says the same', ({ os, data }) => {
  setPlatform(os);
  render(<ZNKInsurancePreIssuance rootTag={1} data={data} />);
  for (const text of ['To Tokyo', 'Mrs. Ayu', ' Bima', 'Rp\u00a090.000', 'Rp\u00a050.000']) {
    screen.getByText(text, { normalizer: (given) => given });
  }
});

test.each([
  { os: 'android', data: 'no record' },
  { os: 'android', data: undefined },
  { os: 'ios', data: { insuranceReview: review } },
  { os: 'web', data: onIos },
] as const)('on $os nothing is drawn of $data', ({ os, data }) => {
  setPlatform(os);
  render(<ZNKInsurancePreIssuance rootTag={1} data={data} />);
  expect(screen.queryByText('Your Insurances')).toBeNull();
});

const reference = { bookingId: '7', invoiceId: '8', auth: 'k7' };

function open(params: RouteParams, exceptions = {}) {
  const sent = answerFromSamples('', exceptions);
  const store = createAppStore({ middlewares: insuranceMiddlewares });
  renderScreen(InsurancePreIssuance, { params, store });
  return sent;
}

test('a booking’s review waits for its invoice too, and is closed from the payment', async () => {
  const exceptions: Record<string, number | undefined> = { invoiceRendering: 400 };
  const bookingReference = JSON.stringify(reference);
  const sent = open({ bookingReference, isInsurancePaymentReview: true }, exceptions);
  await screen.findByText('Try Again');
  exceptions.invoiceRendering = undefined;
  fireEvent.press(screen.getByText('Try Again'), { nativeEvent: {} });
  await screen.findByText('Your Insurances');
  const asked = [
    { path: '/v2/review', body: { agentBookingId: '7' } },
    { path: '/v2/payment/invoiceRendering', body: { invoiceId: '8', auth: 'k7' } },
  ];
  expect(sent).toEqual([...asked, ...asked]);
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  await waitFor(() => expect(callsTo('QVNScreenNavigation', 'finish')).toHaveLength(1));
});

test('without a booking there is nothing to review', async () => {
  expect(open({ bookingReference: 'no record' })).toEqual([]);
  await screen.findByText('Try Again');
});
