import { useMinimizedCallUtil } from '@/cx/call/useMinimizedCallUtil';
import { CCContactUsImageResource } from '@/cx/shared/cxConstants';
import { deepLinkOpener } from '@/platform/deepLinkOpener';
import { useOpeningPress } from '@/platform/taps/useOpeningPress';
import { useImageResource } from '@/shared/content/useImageResource';

export interface SelfServiceEntrypointOptions {
  bookingId: string | number;
  itineraryId: string;
  handleTrackSelfServiceEntryPoint: (type: 'selfService') => void;
}

const getSelfServiceLink = (bookingId: string | number, itineraryId: string) =>
  `quorvanta://item/details/${bookingId}?id=${itineraryId}` +
  '&openManageBookingTray=true&funnel_source=contact-us-page&checkCache=true';

export function useSelfServiceEntrypoint({
  bookingId,
  itineraryId,
  handleTrackSelfServiceEntryPoint,
}: SelfServiceEntrypointOptions) {
  const { handlePressMiddleware } = useMinimizedCallUtil({});
  const { data: imageData, isLoading: isLoadingImage } = useImageResource({
    key: CCContactUsImageResource,
    staleTime: Number.POSITIVE_INFINITY,
  });
  const openBooking = useOpeningPress(() => {
    handleTrackSelfServiceEntryPoint('selfService');
    deepLinkOpener.openURL(getSelfServiceLink(bookingId, itineraryId));
  });
  return {
    imageData,
    isLoadingImage,
    handleClickSelfServiceEntryPoint: () => handlePressMiddleware(openBooking),
  };
}
