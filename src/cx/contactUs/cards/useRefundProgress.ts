import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useMinimizedCallUtil } from '@/cx/call/useMinimizedCallUtil';
import type { BookingRefundProgressResult } from '@/cx/contactUs/data/refundData';
import {
  getRefundMarkerKey,
  readRefundMarkers,
  writeRefundMarkers,
} from '@/cx/contactUs/data/refundMarkerStore';
import { deepLinkOpener } from '@/platform/deepLinkOpener';
import { safeAwait } from '@/platform/safeAwait';
import { useOpeningPress } from '@/platform/taps/useOpeningPress';
import { openSelfServicePage } from './openSelfServicePage';

export interface RefundProgressOptions
  extends Pick<BookingRefundProgressResult, 'refundProgressMarker' | 'refundSelfService'> {
  bookingId?: string | number;
  productType: string;
  trackRefundMarker: () => void;
}

/** Whether the status of a refund is news, and what a press on it does. */
export function useRefundProgress({
  bookingId,
  productType,
  refundProgressMarker,
  refundSelfService,
  trackRefundMarker,
}: RefundProgressOptions) {
  const [showMarker, setShowMarker] = useState(false);
  const { handlePressMiddleware } = useMinimizedCallUtil({});
  const key = getRefundMarkerKey({ bookingId, productType });

  useFocusEffect(
    useCallback(() => {
      let isCurrent = true;
      safeAwait(readRefundMarkers()).then(([markers]) => {
        if (isCurrent) setShowMarker(!markers || markers[key] !== refundProgressMarker);
      });
      return () => {
        isCurrent = false;
      };
    }, [key, refundProgressMarker]),
  );

  const openRefund = useOpeningPress(async () => {
    setShowMarker(false);
    // Its event tells whether the status was news, so it reads the markers before they change.
    trackRefundMarker();
    const deeplink = refundSelfService?.deeplink;
    const [markers, failure] = await safeAwait(readRefundMarkers());
    if (!markers && !failure) {
      deepLinkOpener.openURL(deeplink);
      return;
    }
    // Markers that can't be read count as none. Without room to store it the status stays news, but the
    // customer still gets to the refund.
    await safeAwait(writeRefundMarkers({ ...markers, [key]: refundProgressMarker }));
    openSelfServicePage(deeplink);
  });

  return { showMarker, handleClickRefundProgress: () => handlePressMiddleware(openRefund) };
}
