import { useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { ZNKSnackbarContainer } from '@/kits/znk';
import { getText } from '@/localisation/i18nFacade';
import { interactionHelpers } from '@/platform/interactionHelpers';
import { untilOpened } from '@/platform/taps/openOnce';
import { useOneAtATime } from '@/platform/taps/useOneAtATime';
import { getRefusalText } from '@/shared/services/getRefusalText';
import type { ServiceError } from '@/shared/services/ServiceError';
import {
  setBookingProductSpecificAddOns,
  setCreateBookingAddOnErrors,
} from '@/shared/store/bookingActions';
import type { AppStore } from '@/shared/store/createAppStore';
import type { BookingFormRouteParams } from '../BookingAccessor';
import {
  CREATE_BOOKING_STATUS_TYPE,
  type CreateBookingErrorDialogType,
  DIALOG_BUTTON_TYPE,
  type DialogButtonType,
} from '../bookingFormConstants';
import type { BookingPageResponse, CreateBookingResponse } from '../bookingRecords';
import { createBooking } from '../bookingRequests';
import { bottomMessage } from '../bottomMessage';
import { stdBookingModule } from '../stdBookingModule';
import type { BookingDialogHandle } from './BookingDialog';
import { selectBookingData } from './bookingContexts';
import { generateCreateBookingSpec } from './generateCreateBookingSpec';
import { showStatusDialog } from './showStatusDialog';

const { OK, PRODUCT_ADDONS_ERROR } = CREATE_BOOKING_STATUS_TYPE;
const { PRIMARY, SECONDARY } = DIALOG_BUTTON_TYPE;

const showAlert = (message: string) =>
  ZNKSnackbarContainer.show(bottomMessage('ALERT', message, 3000));

/** Books what has been entered, and does what the answer asks for, up to the way to payment. */
export function useBookingSubmission(
  params: Pick<BookingFormRouteParams, 'bookingProvider' | 'owner'>,
  bookingResponse: BookingPageResponse,
) {
  const { bookingProvider, owner } = params;
  const { dispatch, getState } = useStore() as AppStore;
  const getData = () => selectBookingData(getState());
  const generateSpec = () => generateCreateBookingSpec(params, bookingResponse, getData());

  const statusDialog = useRef<BookingDialogHandle>(null);
  const [stage, setStage] = useState<'idle' | 'sending' | 'leaving'>('idle');

  const submit = useOneAtATime(async () => {
    setStage('sending');
    try {
      const spec = generateSpec();
      bookingProvider.onSubmitBooking(getData());
      await dispatch(createBooking(spec)).then(handleAnswer, handleFailure);
    } catch {
      showAlert(getText('trip_booking_form_error_general'));
    } finally {
      setStage((current) => (current === 'sending' ? 'idle' : current));
    }
  });

  /** For what may open a screen of the host: an iPhone would close it in the place of a window that still leaves. */
  function runAfterWindows(step: () => void) {
    interactionHelpers.runAfterModalClose(
      () => setStage('leaving'),
      async () => {
        try {
          step();
        } catch {
          showAlert(getText('trip_booking_form_error_general'));
        }
        // Until payment covers the page, a press would ask in front of it whether to book once more.
        await untilOpened();
        setStage((current) => (current === 'leaving' ? 'idle' : current));
      },
    );
  }

  function handleAnswer(response: CreateBookingResponse) {
    if (response.status?.code === OK) onSubmitBookingSuccess(response);
    else onSubmitBookingError(response);
  }

  function handleFailure(error: ServiceError) {
    showAlert(getRefusalText(error, 'trip_booking_form_error_general'));
    if (error.response?.data) bookingProvider.onSubmitBookingError(error);
  }

  function onSubmitBookingSuccess(response: CreateBookingResponse) {
    bookingProvider.onSubmitBookingSuccess(response, getData());
    proceed(response);
  }

  function onSubmitBookingError(response: CreateBookingResponse) {
    bookingProvider.onSubmitBookingError(response, getData());
    const { dialog, productErrors, addOnErrors } = response.status ?? {};

    const stay = () => keepAddOnErrors(response);
    const goOn = () => {
      if (keepAddOnErrors(response)) submit();
      else proceed(response);
    };
    const backToResults = () =>
      bookingProvider.onBackToSearchResultPageFromCreateBookingResponse(response, getData());
    const tellProduct = (isDoubleButton: boolean, button: DialogButtonType) => () => {
      const data = getData();
      const bookingSpec = generateSpec();
      runAfterWindows(() =>
        bookingProvider.onProductErrorFromCreateBookingResponse(
          response,
          productErrors,
          isDoubleButton,
          button,
          data,
          addOnErrors,
          (...result) => dispatch(setBookingProductSpecificAddOns(...result)),
          { bookingSpec, onSubmitBookingSuccess, onSubmitBookingError },
        ),
      );
    };

    const isShown = showStatusDialog<CreateBookingErrorDialogType>(
      statusDialog.current,
      dialog ?? {},
      {
        STAY: [stay],
        PROCEED: [goOn],
        BACK: [backToResults],
        PROCEED_OR_STAY: [goOn, stay],
        PROCEED_OR_BACK: [goOn, backToResults],
        SINGLE_BUTTON_DIALOG: [tellProduct(false, PRIMARY)],
        DOUBLE_BUTTON_DIALOG: [tellProduct(true, PRIMARY), tellProduct(true, SECONDARY)],
      },
    );
    if (!isShown) showAlert(getRefusalText(dialog, 'trip_booking_form_error_general'));
  }

  /** Add-ons read from the store what is wrong with them. Tells whether that was the reason of the refusal. */
  function keepAddOnErrors({ status }: CreateBookingResponse): boolean {
    if (status?.code !== PRODUCT_ADDONS_ERROR) return false;
    dispatch(setCreateBookingAddOnErrors(status.addOnErrors));
    return true;
  }

  function proceed(response: CreateBookingResponse) {
    const data = getData();
    stdBookingModule.saveToDatabase(response, owner);
    runAfterWindows(() => bookingProvider.onProceedToPostBookingPage(response, data));
  }

  return { submit, stage, statusDialog };
}
