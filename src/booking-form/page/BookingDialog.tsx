import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { ZNKSnackbarContainer } from '@/kits/znk';
import { getText } from '@/localisation/i18nFacade';
import { HandledModal, type ModalHandler } from '@/platform/HandledModal';
import { bottomMessage } from '../bottomMessage';
import { MessageDialog } from '../MessageDialog';

export interface BookingDialogOptions {
  title?: string;
  message?: string;
  primaryButtonText?: string;
  /** Without it there is one button. */
  secondaryButtonText?: string;
  /** Called when the dialog has been hidden by its button. */
  onPrimaryButtonPress?: () => void;
  onSecondaryButtonPress?: () => void;
}

export interface BookingDialogHandle {
  show: (options: BookingDialogOptions) => void;
}

interface BookingDialogProps {
  handler: ModalHandler;
  ref?: Ref<BookingDialogHandle>;
}

/** A dialog that is shown by a call. Each time it opens it takes one answer, however often a button is pressed. */
export function BookingDialog({ handler, ref }: BookingDialogProps) {
  const [options, setOptions] = useState<BookingDialogOptions>({});
  const [isVisible, setIsVisible] = useState(false);
  const isAnswered = useRef(true);

  useImperativeHandle(
    ref,
    () => ({
      show(options) {
        isAnswered.current = false;
        setOptions(options);
        setIsVisible(true);
      },
    }),
    [],
  );

  const answerWith = (action?: () => void) => () => {
    if (isAnswered.current) return;
    isAnswered.current = true;
    setIsVisible(false);
    try {
      action?.();
    } catch {
      // What a product does here is its own.
      const message = getText('trip_booking_form_error_general');
      ZNKSnackbarContainer.show(bottomMessage('ALERT', message, 3000));
    }
  };

  return (
    <HandledModal
      Modal={MessageDialog}
      handler={handler}
      isVisible={isVisible}
      title={options.title}
      message={options.message}
      primaryButtonText={options.primaryButtonText || getText('ins_general_button_ok')}
      secondaryButtonText={options.secondaryButtonText}
      buttonFlexDirection="column"
      onPrimaryButtonPress={answerWith(options.onPrimaryButtonPress)}
      onSecondaryButtonPress={answerWith(options.onSecondaryButtonPress)}
    />
  );
}
