import { useState } from 'react';
import { useDispatch } from 'react-redux';
import type { CreateBookingResponse } from '@/booking-form/bookingRecords';
import { createBooking } from '@/booking-form/bookingRequests';
import { bookPlan } from '@/insurance/booking-provider/bookPlan';
import { SPEEDY_CHANNEL_TYPE } from '@/insurance/shared/insuranceConstants';
import type { SpeedyPlan, SpeedyPlanListResponse } from '@/insurance/shared/speedyAnswers';
import { WITHOUT_CONTEXT } from '@/insurance/speedy/getPlanListRequest';
import { getTotal } from '@/insurance/speedy/speedyPrices';
import { interactionHelpers } from '@/platform/interactionHelpers';
import { nativeNavigation } from '@/platform/nativeNavigation';
import { untilOpened } from '@/platform/taps/openOnce';
import { useOneAtATime } from '@/platform/taps/useOneAtATime';
import { dateToYearMonthDay } from '@/shared/forms/bookingFormUtils';
import type { AppDispatch } from '@/shared/store/createAppStore';
import { createBookingRequest, getSpecSpeedy } from './createBookingRequest';

interface SpeedyBooking {
  channelType?: string;
  answer: SpeedyPlanListResponse;
  selection: SpeedyPlan[];
  coverageDate: Date;
  /** Payment opens next or, without an answer, the booking form. */
  onLeave: (booked?: CreateBookingResponse) => void;
}

/**
 * Books the selected plans: at once where the contact is known from another booking, else with the booking form.
 */
export function useSpeedyBooking(booking: SpeedyBooking) {
  const { channelType, answer, selection, coverageDate, onLeave } = booking;
  const dispatch = useDispatch<AppDispatch>();
  const [isSubmitting, setIsSubmitting] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);

  const bookAtOnce = useOneAtATime(async () => {
    setIsSubmitting(true);
    const response = await dispatch(createBooking(createBookingRequest(answer, selection))).catch(
      () => undefined,
    );
    setIsSubmitting(false);
    if (response?.status?.code !== 'OK') {
      setHasFailed(true);
      return;
    }
    // An iPhone would close payment in the place of the windows that are leaving.
    await new Promise<void>((resolve) =>
      interactionHelpers.runAfterModalClose(() => onLeave(response), resolve),
    );
    const { bookingId = '', auth = '', invoiceId = '', payAuth = '' } = response;
    nativeNavigation.navigateToPayment({
      bookingId,
      auth,
      invoiceId,
      payAuth,
      productType: nativeNavigation.PAYMENT_TYPE.INSURANCE,
    });
    // Until it covers the page, another press would book again.
    await untilOpened();
  });

  function openForm() {
    const insuranceSpecSpeedy = getSpecSpeedy(answer, selection);
    const pageSpec =
      channelType === SPEEDY_CHANNEL_TYPE.WITHOUT_CONTEXT
        ? {
            ...WITHOUT_CONTEXT,
            insuranceSpecSpeedy: {
              ...insuranceSpecSpeedy,
              coverageDate: dateToYearMonthDay(coverageDate),
            },
          }
        : { ...answer.InsuranceBookingPageSpec, insuranceSpecSpeedy };
    onLeave();
    bookPlan(pageSpec, getTotal(selection));
  }

  const isContactKnown =
    channelType !== SPEEDY_CHANNEL_TYPE.WITHOUT_CONTEXT && Boolean(answer.bookingContact);
  return {
    book: isContactKnown ? bookAtOnce : openForm,
    isSubmitting,
    hasFailed,
    forgetFailure: () => setHasFailed(false),
  };
}
