import { useState } from 'react';
import { ZNKText } from '@/kits/znk';
import { getText } from '@/localisation/i18nFacade';
import { HandledModal, ModalHandler } from '@/platform/HandledModal';
import { ConfirmationModal } from '@/shared/modals/ConfirmationModal';
import { LoadingPopup } from '@/shared/modals/LoadingPopup';

interface SubmitDialogsProps {
  isSubmitting: boolean;
  hasFailed: boolean;
  /** Of the dialog that tells of a failure. */
  onClose: () => void;
}

/** Tells that the booking is being created, then whether that has failed. */
export function SubmitDialogs({ isSubmitting, hasFailed, onClose }: SubmitDialogsProps) {
  const [modals] = useState(() => new ModalHandler());
  return (
    <>
      <HandledModal
        Modal={LoadingPopup}
        visibilityPropName="visible"
        handler={modals}
        isVisible={isSubmitting}
        message={getText('ins_speedy_submit_booking_loading')}
      />
      <HandledModal
        Modal={ConfirmationModal}
        handler={modals}
        isVisible={hasFailed}
        title={getText('ins_speedy_submit_booking_error_title')}
        content={
          <ZNKText variant="ui-small">{getText('ins_speedy_submit_booking_error_message')}</ZNKText>
        }
        primaryButtonText={getText('ins_speedy_notification_ok_label')}
        onPrimaryButtonPress={onClose}
      />
    </>
  );
}
