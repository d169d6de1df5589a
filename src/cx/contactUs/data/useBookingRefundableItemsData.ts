import { useQuery } from '@tanstack/react-query';
import { actionFetchBookingRefundableItem } from './contactUsActions';
import type { ContactUsTransaction } from './contactUsData';
import { getRefundSpecs } from './getRefundSpecs';
import type {
  BookingRefundableResult,
  ByBookingAndProduct,
  RefundableItemsData,
} from './refundData';

export interface RefundQueryOptions {
  transactionList: ContactUsTransaction[];
  /** When the bookings came, so that an answer on those of another customer is none for them. */
  bookingsUpdatedAt?: number;
  enabled?: boolean;
}

/** Which booking items can be refunded. Each booking is asked for alone, so that none holds up the others. */
export const useBookingRefundableItemsData = ({
  transactionList,
  bookingsUpdatedAt,
  enabled = false,
}: RefundQueryOptions) =>
  useQuery({
    queryKey: ['contactUsPage', 'getBookingRefundableItemsData', enabled, bookingsUpdatedAt],
    enabled,
    staleTime: 0,
    gcTime: 0,
    retry: 0,
    async queryFn(): Promise<RefundableItemsData> {
      const specs = getRefundSpecs(transactionList);
      const outcomes = await Promise.allSettled(
        specs.map((spec) => actionFetchBookingRefundableItem({ bookingRefundSpecs: [spec] })),
      );
      const answers = outcomes.flatMap((outcome) =>
        outcome.status === 'fulfilled' ? [outcome.value.data] : [],
      );
      if (specs.length > 0 && answers.length === 0) {
        throw new Error('Failed to fetch refundable item');
      }
      return {
        status: answers.length === specs.length && answers.every((answer) => answer?.status),
        bookingIdToRefundableResult: mergeResults(answers),
      };
    },
  });

function mergeResults(answers: (RefundableItemsData | null)[]) {
  const merged: ByBookingAndProduct<BookingRefundableResult> = {};
  for (const answer of answers) {
    for (const [bookingId, results] of Object.entries(answer?.bookingIdToRefundableResult ?? {})) {
      merged[bookingId] = { ...merged[bookingId], ...results };
    }
  }
  return merged;
}
