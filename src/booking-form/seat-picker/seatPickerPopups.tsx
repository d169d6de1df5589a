import type { ComponentProps } from 'react';
import { getText } from '@/localisation/i18nFacade';
import { convertSecondsToDisplayTime } from '@/shared/countdown/countdownHelpers';
import { MessageDialog } from '../MessageDialog';

interface SeatPickerPopupProps
  extends Pick<
    ComponentProps<typeof MessageDialog>,
    'title' | 'message' | 'primaryButtonText' | 'secondaryButtonText'
  > {
  isVisible?: boolean;
  onPrimaryPress: () => void;
  onSecondaryPress?: () => void;
  /** For the close button and the phone's back button. */
  onClose: () => void;
}

const SeatPickerPopup = ({
  onPrimaryPress,
  onSecondaryPress,
  onClose,
  ...texts
}: SeatPickerPopupProps) => (
  <MessageDialog
    {...texts}
    animationIn="fadeIn"
    animationOut="fadeOut"
    buttonFlexDirection="column"
    showCloseButton
    onPrimaryButtonPress={onPrimaryPress}
    onSecondaryButtonPress={onSecondaryPress}
    onCloseButtonPress={onClose}
    onBackButtonPress={onClose}
  />
);

interface PopupSeatSelectionConfirmationProps {
  isVisible?: boolean;
  /** Seconds left to finish the booking. */
  bookingRemaining: number;
  onConfirm: () => void;
  onCancel: () => void;
}

/** The seats can't be changed later. */
export const PopupSeatSelectionConfirmation = ({
  isVisible,
  bookingRemaining,
  onConfirm,
  onCancel,
}: PopupSeatSelectionConfirmationProps) => (
  <SeatPickerPopup
    isVisible={isVisible}
    title={getText('event_seat_picker_confirmation_popup_title')}
    message={getText('event_seat_picker_confirmation_popup_message', {
      min: convertSecondsToDisplayTime(bookingRemaining).minWithoutHrs,
    })}
    secondaryButtonText={getText('event_seat_picker_confirmation_popup_cancel')}
    primaryButtonText={getText('event_seat_picker_confirmation_popup_submit')}
    onSecondaryPress={onCancel}
    onPrimaryPress={onConfirm}
    onClose={onCancel}
  />
);

interface PopupBackButtonConfirmationProps {
  isVisible?: boolean;
  onLeave: () => void;
  onStay: () => void;
}

/** Whoever leaves loses the seats. */
export const PopupBackButtonConfirmation = ({
  isVisible,
  onLeave,
  onStay,
}: PopupBackButtonConfirmationProps) => (
  <SeatPickerPopup
    isVisible={isVisible}
    title={getText('event_seat_picker_release_popup_title')}
    message={getText('event_seat_picker_release_popup_message')}
    secondaryButtonText={getText('event_seat_picker_release_popup_submit')}
    primaryButtonText={getText('event_seat_picker_release_popup_cancel')}
    onSecondaryPress={onLeave}
    onPrimaryPress={onStay}
    onClose={onStay}
  />
);

interface PopupSingleCtaProps {
  isVisible?: boolean;
  /** The connection was lost, rather than the time. */
  isConnectionProblem: boolean;
  onLeave: () => void;
}

/** The seats are lost, and there is only the way back. */
export function PopupSingleCta({ isVisible, isConnectionProblem, onLeave }: PopupSingleCtaProps) {
  const reason = isConnectionProblem ? 'connection-problem' : 'timeout';
  return (
    <SeatPickerPopup
      isVisible={isVisible}
      title={getText(`event_seat_picker_${reason}_popup_title`)}
      message={getText(`event_seat_picker_${reason}_popup_message`)}
      primaryButtonText={getText(`event_seat_picker_${reason}_popup_cta`)}
      onPrimaryPress={onLeave}
      onClose={onLeave}
    />
  );
}
