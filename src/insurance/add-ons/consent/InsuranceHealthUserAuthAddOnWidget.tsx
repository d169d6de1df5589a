import { useEffect, useEffectEvent, useState } from 'react';
import { useDispatch } from 'react-redux';
import type { BookingActionAccessor } from '@/booking-form/bookingRecords';
import {
  BookingDataSelector,
  CreateBookingProductSpecificAddOnSpec,
  createBooking,
  type ModalHandlerProps,
  PRODUCT_ADD_ON_TYPE,
  withModalHandler,
} from '@/booking-form/StandardizedBookingForm';
import type { AddOnWidgetProps } from '@/insurance/add-ons/AddOnWidgetProps';
import { tellAtBottom } from '@/insurance/shared/tellReason';
import { useIsOpen } from '@/insurance/shared/useIsOpen';
import { getText } from '@/localisation/i18nFacade';
import { HandledModal } from '@/platform/HandledModal';
import { AUTHORIZED, AuthorizationAction } from '@/platform/requests/AuthorizationAction';
import { safeAwait } from '@/platform/safeAwait';
import { useOneAtATime } from '@/platform/taps/useOneAtATime';
import { LoadingPopup } from '@/shared/modals/LoadingPopup';
import { getRefusalText } from '@/shared/services/getRefusalText';
import type { AppDispatch } from '@/shared/store/createAppStore';

const type = PRODUCT_ADD_ON_TYPE.INSURANCE_HEALTH_USER_AUTH;

/** Of these the insurer gets `requireOTP` alone. The others ask for the check, once a booking was refused. */
interface UserAuth {
  requireOTP: true;
  MFA_REQUEST?: boolean;
  token?: string;
  bookingActionAccessor?: BookingActionAccessor;
}

/**
 * Draws nothing, but makes the customer of a booking prove who they are: the server refuses the first attempt, the phone
 * asks for a password, and the same booking is sent again.
 */
export const InsuranceHealthUserAuthAddOnWidget = withModalHandler(
  ({ bookingData, setAddOnSpec, modalHandler }: AddOnWidgetProps & ModalHandlerProps) => {
    const dispatch = useDispatch<AppDispatch>();
    const isOpen = useIsOpen();
    const [isBooking, setIsBooking] = useState(false);
    const stored = BookingDataSelector.getBookingProductSpecificAddOns(bookingData)[type]
      ?.insuranceHealthUserAuthAddOn as UserAuth | undefined;

    /** While it runs, another request is dropped: it would book twice. */
    const authenticate = useOneAtATime(async (token: string, booking: BookingActionAccessor) => {
      const [result, failure] = await safeAwait(
        AuthorizationAction.handleMFA(token, null, 'OTP', 'MFA_REQUIRED'),
      );
      if (!isOpen.current) return;
      if (failure) tellAtBottom(getText('ins_general_error'));
      else if (result === AUTHORIZED) await bookAgain(booking);
    });

    async function bookAgain(booking: BookingActionAccessor) {
      setIsBooking(true);
      try {
        const response = await dispatch(createBooking(booking.bookingSpec));
        setIsBooking(false);
        if (response.status?.code === 'OK') booking.onSubmitBookingSuccess(response);
        else booking.onSubmitBookingError(response);
      } catch (failure) {
        setIsBooking(false);
        tellAtBottom(getRefusalText(failure, 'trip_booking_form_error_general'));
      }
    }

    const follow = useEffectEvent((auth?: UserAuth) => {
      if (auth && !auth.MFA_REQUEST) return;
      // What asks for the check never stays among what is booked.
      const spec = new CreateBookingProductSpecificAddOnSpec();
      spec.id = type;
      spec.type = type;
      spec.insuranceHealthUserAuthAddOn = { requireOTP: true } satisfies UserAuth;
      setAddOnSpec(type, spec);
      if (auth?.token && auth.bookingActionAccessor) {
        authenticate(auth.token, auth.bookingActionAccessor);
      }
    });
    useEffect(() => follow(stored), [stored]);

    return (
      <HandledModal
        Modal={LoadingPopup}
        visibilityPropName="visible"
        handler={modalHandler}
        isVisible={isBooking}
        message={getText('trip_booking_form_submit_loading')}
      />
    );
  },
);
