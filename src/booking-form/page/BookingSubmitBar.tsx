import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { ZNKButton } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { HandledModal } from '@/platform/HandledModal';
import { LoadingPopup } from '@/shared/modals/LoadingPopup';
import { type NavigationProps, withNavigation } from '@/shared/navigation/navigationCompat';
import type { BookingFormRouteParams } from '../BookingAccessor';
import { getBookingSplitPage } from '../bookingResponseSelector';
import { BookingDialog, type BookingDialogHandle } from './BookingDialog';
import {
  type ModalHandlerProps,
  type SectionState,
  withModalHandler,
  withSectionState,
} from './bookingContexts';
import { validateAbove, validateAddOn } from './bookingValidators';
import { useBookingSubmission } from './useBookingSubmission';

function SubmitBar({
  navigation,
  modalHandler,
  ...state
}: SectionState & ModalHandlerProps & NavigationProps) {
  const { bookingResponse } = state;
  const { submit, stage, statusDialog } = useBookingSubmission(
    {
      bookingProvider:
        navigation.getParam<BookingFormRouteParams['bookingProvider']>('bookingProvider'),
      owner: navigation.getParam<BookingFormRouteParams['owner']>('owner'),
    },
    bookingResponse,
  );
  const confirmation = useRef<BookingDialogHandle>(null);

  const askToConfirm = () => {
    if (stage !== 'idle') return;
    // On a split page nobody gets here before what stands above is complete.
    const isAboveIncomplete = !getBookingSplitPage(bookingResponse) && validateAbove(state);
    if (isAboveIncomplete || validateAddOn(state, 'GENERAL')) return;
    confirmation.current?.show({
      title: getText('trip_booking_form_detail_confirmation_dialog_title'),
      message: getText('trip_booking_form_detail_confirmation_dialog_message'),
      primaryButtonText: getText('trip_booking_form_proceed_to_payment'),
      secondaryButtonText: getText('trip_booking_form_go_back_and_review'),
      onPrimaryButtonPress: submit,
    });
  };

  return (
    <View style={styles.bar}>
      <HandledModal
        Modal={LoadingPopup}
        visibilityPropName="visible"
        handler={modalHandler}
        isVisible={stage === 'sending'}
        message={getText('trip_booking_form_submit_loading')}
      />
      <BookingDialog ref={confirmation} handler={modalHandler} />
      <BookingDialog ref={statusDialog} handler={modalHandler} />
      <ZNKButton
        smartKey="trip_booking_form_continue"
        text={getText('trip_booking_form_continue')}
        buttonStyle={appResources.style.buttonMainCta}
        style={styles.button}
        onPress={askToConfirm}
      />
    </View>
  );
}

/** The way to payment: checks what has been entered, asks whether it is right, and books. */
export const BookingSubmitBar = withSectionState(withModalHandler(withNavigation(SubmitBar)));

const styles = StyleSheet.create({
  bar: { padding: appResources.spacing.m },
  button: { height: 48 },
});
