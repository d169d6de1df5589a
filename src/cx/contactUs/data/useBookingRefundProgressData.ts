import { useQuery } from '@tanstack/react-query';
import { actionFetchBookingRefundProgress } from './contactUsActions';
import { getRefundSpecs } from './getRefundSpecs';
import type { RefundProgressData } from './refundData';
import { syncRefundMarkers } from './refundMarkerStore';
import type { RefundQueryOptions } from './useBookingRefundableItemsData';

/** How far the refunds of the customer's bookings are. */
export const useBookingRefundProgressData = ({
  transactionList,
  bookingsUpdatedAt,
  enabled = false,
}: RefundQueryOptions) =>
  useQuery({
    queryKey: ['contactUsPage', 'getBookingRefundProgress', String(enabled), bookingsUpdatedAt],
    enabled,
    staleTime: 0,
    gcTime: 0,
    retry: 0,
    async queryFn(): Promise<RefundProgressData> {
      const bookingRefundSpecs = getRefundSpecs(transactionList);
      const { data } = await actionFetchBookingRefundProgress({ bookingRefundSpecs });
      const progress = data ?? {};
      syncRefundMarkers(progress).catch(() => {
        // The stored markers stay as they are.
      });
      return progress;
    },
  });
