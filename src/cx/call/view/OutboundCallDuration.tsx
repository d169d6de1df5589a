import { useContext, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { KZText } from '@/kits/kz';
import { createThemedStyles } from '@/kits/kz/theme/createThemedStyles';
import { getText } from '@/localisation/i18nFacade';
import type { InAppCallContent } from '../inAppCallContent';
import { MinimizedCallContext } from '../MinimizedCallContext';
import type { CallStatus } from '../useMinimizedCall';
import { getDescription } from './getDescription';
import { mapToClock } from './mapToClock';
import { useDotsString } from './useDotsString';
import { WaitingTimeBox } from './WaitingTimeBox';

interface OutboundCallDurationProps {
  isAgentPresent: boolean;
  statusCall: CallStatus;
  crText?: InAppCallContent;
  /** In seconds. */
  stopwatch?: number;
}

const LONG_WAIT_SECONDS = 60;

/** Tells how the call stands, and helps the customer through the wait. */
export function OutboundCallDuration({
  isAgentPresent,
  statusCall,
  crText,
  stopwatch = 0,
}: OutboundCallDurationProps) {
  const { state, dispatch } = useContext(MinimizedCallContext);
  const { isWaitingTimeBoxShow, isRetrigerredTimeBox } = state;
  const { dots } = useDotsString({ statusCall });
  const styles = useStyles();
  const isLongWait = stopwatch > LONG_WAIT_SECONDS;
  const isOver = statusCall === 'END_CALL' || statusCall === 'NETWORK_ISSUE';

  useEffect(() => {
    if (!isLongWait || isRetrigerredTimeBox) return;
    dispatch({ isWaitingTimeBoxShow: true, isRetrigerredTimeBox: true });
  }, [isLongWait, isRetrigerredTimeBox, dispatch]);

  // When a call starts, the agent of one that has failed is still there for a moment.
  const isWaitOver = isAgentPresent && !isOver;
  useEffect(() => {
    if (isWaitOver) dispatch({ isWaitingTimeBoxShow: false, isRetrigerredTimeBox: true });
  }, [isWaitOver, dispatch]);

  const connectionText = {
    DISCONNECTED: `${getText('cx_helpcenter_outbound_call_reconnecting')}${dots}`,
    NETWORK_ISSUE: getText('cx_helpcenter_outbound_call_network_issue'),
  }[statusCall as string];

  return (
    <>
      <View testID="frame-outbound-call-duration-text" style={styles.texts}>
        <KZText
          variant="titleNormal"
          ink="KZStyleTextInkPrimaryInvert"
          style={styles.text}
          testID="label-outbound-call-duration-headline"
        >
          {getText('cx_helpcenter_outbound_call_headline')}
        </KZText>
        {connectionText ? (
          <KZText
            ink="KZStyleTextInkSecondaryOncolorbgInvert"
            testID="label-outbound-call-duration-headline-error"
          >
            {connectionText}
          </KZText>
        ) : (
          <>
            {!isAgentPresent || statusCall === 'END_CALL' ? (
              <KZText
                ink="KZStyleTextInkSecondaryOncolorbgInvert"
                style={styles.text}
                testID="label-outbound-call-duration"
              >
                {`${getDescription(stopwatch, statusCall, crText?.InApp_Call) ?? ''}${dots}`}
              </KZText>
            ) : null}
            <KZText
              variant="uiLarge"
              ink="KZStyleIconInkPrimaryInvert"
              testID="label-outbound-call-duration-timer"
            >
              {mapToClock(stopwatch)}
            </KZText>
          </>
        )}
      </View>
      {isWaitingTimeBoxShow && !isOver && (
        <WaitingTimeBox
          isLongWait={isLongWait}
          texts={crText?.InApp_Call}
          onClose={() => dispatch({ isWaitingTimeBoxShow: false })}
        />
      )}
    </>
  );
}

const useStyles = createThemedStyles((_, { KZSize }) =>
  StyleSheet.create({
    texts: { alignItems: 'center', padding: KZSize.sm, gap: KZSize.xs },
    text: { textAlign: 'center' },
  }),
);
