import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { ACTION_LABEL } from '@/cx/shared/cxConstants';
import { KZButton, KZPopup, KZPrimitives, KZSkeletonLoader, KZText } from '@/kits/kz';
import { getText } from '@/localisation/i18nFacade';
import { useContentResource } from '@/shared/content/useContentResource';
import { MinimizedCallContext } from '../MinimizedCallContext';
import type { InAppCall } from '../useInAppCall';

const textKeys = {
  ContactUsPage: [
    'Leave_Confirmation_Modal_Title',
    'Leave_Confirmation_Modal_Description',
    'Leave_Confirmation_Modal_Stay_CTA',
    'Leave_Confirmation_Modal_Leave_CTA',
  ],
};

type LeaveConfirmationModalProps = Pick<InAppCall, 'handleHangUpCall' | 'trackClickHeadsUpEvent'>;

/** Asks a customer who leaves a page during a call whether to end the call. */
export function LeaveConfirmationModal({
  handleHangUpCall,
  trackClickHeadsUpEvent,
}: LeaveConfirmationModalProps) {
  const { state, dispatch } = useContext(MinimizedCallContext);
  const { data, isLoading } = useContentResource({
    key: textKeys,
    // Nobody is asked before there is a call, and its texts are there by the time that somebody is.
    enabled: state.ongoingCall || state.showLeaveConfirmationPage,
  });

  const texts = data?.ContactUsPage ?? {};
  const hide = () => dispatch({ showLeaveConfirmationPage: false });

  function stay(): void {
    dispatch({ leaveConfirmationCallback: undefined });
    trackClickHeadsUpEvent(ACTION_LABEL.CONTINUE);
    hide();
  }
  function leave(): void {
    dispatch({ showLeaveConfirmationPage: false, enableConfirmationCallback: true });
    trackClickHeadsUpEvent(ACTION_LABEL.END_CALL);
    handleHangUpCall();
  }

  return (
    <KZPopup
      isVisible={state.showLeaveConfirmationPage}
      title={texts.Leave_Confirmation_Modal_Title}
      withCloseButton
      dismissible
      width="60%"
      onPopupClose={hide}
    >
      <View testID="frame-leave-confirmation-popup" style={styles.content}>
        {isLoading ? (
          <KZSkeletonLoader height={TWO_LINES} />
        ) : (
          <KZText variant="paragraphNormal" testID="frame-leave-confirmation-description">
            {texts.Leave_Confirmation_Modal_Description}
          </KZText>
        )}
        <View testID="frame-leave-confirmation-buttons" style={styles.buttons}>
          <KZButton
            size="LARGE"
            stretchable
            label={
              texts.Leave_Confirmation_Modal_Stay_CTA ??
              getText('cx_helpcenter_outbound_call_permission_deny_text')
            }
            onPress={stay}
            testID="button-leave-confirmation-stay"
          />
          <KZButton
            role="SECONDARY"
            size="LARGE"
            stretchable
            label={
              texts.Leave_Confirmation_Modal_Leave_CTA ??
              getText('cx_helpcenter_outbound_call_end_call_button')
            }
            onPress={leave}
            testID="button-leave-confirmation-end-call"
          />
        </View>
      </View>
    </KZPopup>
  );
}

const TWO_LINES = 2 * KZPrimitives.KZTypography.paragraphNormal.lineHeight;

const { KZSize } = KZPrimitives;
const styles = StyleSheet.create({
  content: { gap: KZSize.lg },
  buttons: { gap: KZSize.sm },
});
