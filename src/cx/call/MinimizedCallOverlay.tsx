import { Announcement } from '@/cx/shared/Announcement';
import { getText } from '@/localisation/i18nFacade';
import { InAppSurveyTray } from './survey/InAppSurveyTray';
import { useInAppCall } from './useInAppCall';
import { useMinimizedCall } from './useMinimizedCall';
import { CallSlideContainer } from './view/CallSlideContainer';
import { LeaveConfirmationModal } from './view/LeaveConfirmationModal';
import { connectionTexts, MinimizedCallBar } from './view/MinimizedCallBar';
import { OutboundCallView } from './view/OutboundCallView';

/** A voice call as the customer sees it, whatever page of the root is open. */
export function MinimizedCallOverlay() {
  const call = useInAppCall({ enabledListener: true });
  const bar = useMinimizedCall({ hooks: call });
  const { ongoingCall, showCall, slideDirection, isShowMinimizedCall } = bar.state;
  const canMinimize = ongoingCall && !call.isEndButtonDisabled;
  const minimize = canMinimize ? bar.handleMinimized : undefined;

  const connectionText = connectionTexts[call.statusCall];

  return (
    <>
      <Announcement text={connectionText && getText(connectionText)} />
      <CallSlideContainer
        visible={showCall}
        direction={slideDirection}
        accessibilityLabel={getText('cx_helpcenter_outbound_call_title')}
        onEscape={minimize}
      >
        <OutboundCallView {...call} onMinimize={minimize} />
      </CallSlideContainer>
      {isShowMinimizedCall && <MinimizedCallBar key={bar.tempKey} call={call} bar={bar} />}
      {call.isSurveyTrayVisible && (
        <InAppSurveyTray
          surveyText={call.crText?.InApp_Call_Survey}
          handleSubmit={call.handleSubmitCustomerSurvey}
          onDismiss={call.handleCloseSurveyTray}
        />
      )}
      <LeaveConfirmationModal
        handleHangUpCall={call.handleHangUpCall}
        trackClickHeadsUpEvent={call.trackClickHeadsUpEvent}
      />
    </>
  );
}
