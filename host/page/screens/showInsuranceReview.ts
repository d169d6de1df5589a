/*
 * Builds one insurance review and hands it to a root in the shape of the phone that the address
 * names. Both shapes share the review and differ in the name of its field, in the invoice and in
 * that Android takes it all as one JSON text.
 */
import type {
  AndroidPayload,
  HostReview,
  IosPayload,
} from '@/insurance/pre-issuance/readHostReview';
import { getInvoice, getReviewedBooking, orderEntries } from '../../insurance/reviewedBooking';
import type { AppScreen } from './AppScreen';
import { fillScreen } from './fillScreen';

const rupiah = (amount: number) => ({ amount, currency: 'IDR' });

/** Shows what is about to be paid, as the application does above its ways to pay. */
export function showInsuranceReview({ element, props, run }: AppScreen): number {
  const { place } = fillScreen(
    element,
    'Payment',
    `<main style="padding: 0"><div class="place"></div></main>
    <footer><button class="next">Pay Now</button></footer>`,
    'place',
  );
  const isIphone = new URLSearchParams(location.search).get('os') === 'ios';
  const data = isIphone ? describeForIos() : JSON.stringify(describeForAndroid());
  return run('ZNKInsurancePreIssuance', { data, ...props }, place);
}

/**
 * Renames three fields of the booking and passes on the rest as they are.
 */
function describeReview(): HostReview {
  const { startDate, endDate, bookingTitle, ...same } = getReviewedBooking();
  return {
    ...same,
    coverageStart: startDate,
    coverageEnd: endDate,
    insuranceTitle: bookingTitle,
  };
}

const describeForIos = (): IosPayload => ({
  insuranceReview: describeReview(),
  invoiceRendering: getInvoice(),
});

/**
 * Here the invoice is put together from the order entries, but the unpaid amount is a fixed
 * number, which doesn't follow when the entries change.
 */
const describeForAndroid = (): AndroidPayload => ({
  insuranceReviewResponse: describeReview(),
  invoiceRendering: {
    orderEntryRenderingList: orderEntries.map(({ title, amount }) => ({
      title,
      totalPriceCurrencyValue: rupiah(amount),
    })),
    unpaidAmountCurrencyValue: rupiah(576_000),
  },
});
