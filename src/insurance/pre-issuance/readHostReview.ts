import { readRecord } from '@/insurance/certificate/readRecord';
import { isAndroid, isiOS } from '@/platform/operatingSystem';
import { removeNullProperties } from '@/shared/forms/bookingFormUtils';
import { type CurrencyValue, currencyValueFormatter } from '@/shared/money/currencyValueFormatter';
import type { InvoiceRendering, ReviewData } from './reviewRecords';

/** The review as the host knows it: under names of its own. */
export interface HostReview extends Omit<ReviewData, 'startDate' | 'endDate' | 'bookingTitle'> {
  coverageStart?: string;
  coverageEnd?: string;
  insuranceTitle?: string;
}

/** What Android hands over, as a JSON text. */
export interface AndroidPayload {
  insuranceReviewResponse?: HostReview;
  invoiceRendering?: {
    orderEntryRenderingList?: { title?: string; totalPriceCurrencyValue?: CurrencyValue }[];
    unpaidAmountCurrencyValue?: CurrencyValue;
  };
}

/** What iOS hands over, with prices that are written already. */
export interface IosPayload {
  insuranceReview?: HostReview;
  invoiceRendering?: InvoiceRendering;
}

interface Review {
  reviewData?: ReviewData;
  invoiceRendering?: InvoiceRendering;
}

/** Reads what the host hands to the review in its own page. Each system writes it in another way. */
export function readHostReview(data: unknown): Review {
  const payload = removeNullProperties(readRecord<AndroidPayload & IosPayload>(data));
  if (Object.keys(payload).length === 0) return {};
  if (isAndroid()) return readAndroidPayload(payload);
  if (!isiOS()) return {};
  const { insuranceReview, invoiceRendering } = payload as IosPayload;
  return { reviewData: toReviewData(insuranceReview), invoiceRendering };
}

function readAndroidPayload({ insuranceReviewResponse, invoiceRendering }: AndroidPayload): Review {
  const { orderEntryRenderingList = [], unpaidAmountCurrencyValue } = invoiceRendering ?? {};
  return {
    reviewData: toReviewData(insuranceReviewResponse),
    invoiceRendering: {
      orderEntries: orderEntryRenderingList.map(({ title, totalPriceCurrencyValue }) => ({
        title,
        price: currencyValueFormatter.format(totalPriceCurrencyValue),
      })),
      unpaid: currencyValueFormatter.format(unpaidAmountCurrencyValue),
    },
  };
}

const toReviewData = ({
  coverageStart,
  coverageEnd,
  insuranceTitle,
  ...same
}: HostReview = {}): ReviewData => ({
  ...same,
  startDate: coverageStart,
  endDate: coverageEnd,
  bookingTitle: insuranceTitle,
});
