import { useContext, useEffect, useState } from 'react';
import { ACTION_LABEL } from '@/cx/shared/cxConstants';
import { useOneAtATime } from '@/platform/taps/useOneAtATime';
import { useLatest } from '@/platform/useLatest';
import { MinimizedCallContext } from './MinimizedCallContext';
import { SLIDE_MS } from './view/CallSlideContainer';

export type CallStatus = 'STANDBY' | 'CONNECTED' | 'DISCONNECTED' | 'NETWORK_ISSUE' | 'END_CALL';

/** What the bar of a minimized call needs of the call's controller. */
export interface MinimizedCallControls {
  isAgentPresent: boolean;
  isEndButtonDisabled: boolean;
  statusCall: CallStatus;
  isSurveyTrayVisible: boolean;
  handleStopAudio: () => void;
  handleOpenSurveyTray: () => void;
  trackViewEvent: () => void;
  trackClickEvent: (actionLabel: string) => void;
}

/** Lets the bar settle before it starts its animation again. */
const SETTLE_MS = 750;

const hasEnded = (status: CallStatus) => status === 'END_CALL' || status === 'NETWORK_ISSUE';

/** Drives the bar that stands for a call while its view is hidden, and asks for a survey when a call ends. */
export function useMinimizedCall({ hooks }: { hooks: MinimizedCallControls }) {
  const { state, dispatch } = useContext(MinimizedCallContext);
  const { showCall } = state;
  const { isAgentPresent, statusCall } = hooks;
  const controls = useLatest(hooks);

  const triggerAgentLeaveIndicator = hasEnded(statusCall) && !showCall;
  const triggerAgentEnterIndicator = triggerAgentLeaveIndicator || (isAgentPresent && !showCall);

  useEffect(() => {
    dispatch({ isIndicatorTriggered: triggerAgentEnterIndicator });
  }, [triggerAgentEnterIndicator, dispatch]);

  const [tempKey, setTempKey] = useState(0);
  const situation = `${showCall} ${isAgentPresent}`;
  const [settledSituation, setSettledSituation] = useState(situation);
  useEffect(() => {
    const timer = setTimeout(() => {
      setTempKey((key) => key + 1);
      setSettledSituation(situation);
    }, SETTLE_MS);
    return () => clearTimeout(timer);
  }, [situation]);

  useEffect(() => {
    const { isSurveyTrayVisible, handleStopAudio, handleOpenSurveyTray } = controls.current;
    if (!hasEnded(statusCall) || isSurveyTrayVisible) return;
    handleStopAudio();
    handleOpenSurveyTray();
  }, [statusCall, controls]);

  useEffect(() => {
    if (showCall) controls.current.trackViewEvent();
  }, [showCall, controls]);

  // The second of two quick taps would meet the bar that the leaving view uncovers, and bring the view back.
  const slide = useOneAtATime((change: () => void) => {
    change();
    return new Promise<void>((resolve) => setTimeout(resolve, SLIDE_MS));
  });
  const handleMaximized = () => {
    slide(() => {
      dispatch({ showCall: true, slideDirection: 'DOWN', leaveConfirmationCallback: undefined });
      hooks.trackClickEvent(ACTION_LABEL.MAXIMIZE);
    });
  };
  const handleMinimized = () => {
    slide(() => {
      dispatch({ showCall: false, slideDirection: 'UP' });
      hooks.trackClickEvent(ACTION_LABEL.MINIMIZE);
    });
  };

  return {
    tempKey,
    /** Whether the bar has been made anew since something changed. */
    isSettled: settledSituation === situation,
    state,
    dispatch,
    triggerAgentEnterIndicator,
    triggerAgentLeaveIndicator,
    iconColor: triggerAgentEnterIndicator
      ? ('KZStyleIconInkPrimary' as const)
      : ('KZStyleIconInkPrimaryInvert' as const),
    handleMaximized,
    handleMinimized,
  };
}
