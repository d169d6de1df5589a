import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { inertWhile } from '@/kits/common/inert';
import { MaximizeIcon } from '@/kits/common/pictures/MaximizeIcon';
import { PhoneIcon } from '@/kits/common/pictures/PhoneIcon';
import { PressArea } from '@/kits/common/press/PressArea';
import { KZText, useKZTheme } from '@/kits/kz';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { getText, type TextKey } from '@/localisation/i18nFacade';
import { isAndroid } from '@/platform/operatingSystem';
import { useCallInsets } from '../callInsets';
import type { InAppCall } from '../useInAppCall';
import type { useMinimizedCall } from '../useMinimizedCall';
import { AgentIndicator } from './AgentIndicator';
import { getDescription } from './getDescription';
import { mapToClock } from './mapToClock';
import { useDotsString } from './useDotsString';

interface MinimizedCallBarProps {
  call: Pick<
    InAppCall,
    'isAgentPresent' | 'isEndButtonDisabled' | 'statusCall' | 'stopwatch' | 'crText'
  >;
  bar: ReturnType<typeof useMinimizedCall>;
}

export const connectionTexts: Record<string, TextKey | undefined> = {
  DISCONNECTED: 'cx_helpcenter_outbound_call_reconnecting',
  NETWORK_ISSUE: 'cx_helpcenter_outbound_call_network_issue',
};

/** Stands above the screens for a call whose view is hidden, and brings the view back. */
export function MinimizedCallBar({ call, bar }: MinimizedCallBarProps) {
  const { isAgentPresent, isEndButtonDisabled, statusCall, stopwatch, crText } = call;
  const { triggerAgentEnterIndicator, triggerAgentLeaveIndicator, handleMaximized } = bar;
  const { dots } = useDotsString({ statusCall });
  const { KZComponents } = useKZTheme();
  const { top } = useCallInsets();

  // The texts change their colour with the ground behind them.
  const [isColorBehindText, setIsColorBehindText] = useState(false);
  const isIndicatorShown = triggerAgentEnterIndicator && bar.isSettled;
  const isDark = !isIndicatorShown || !isColorBehindText;
  const ink = isDark ? 'KZStyleTextInkPrimaryInvert' : 'KZStyleTextInkPrimary';
  const iconColor = KZComponents[isDark ? 'KZStyleIconInkPrimaryInvert' : bar.iconColor];
  const isDisabled = !bar.state.ongoingCall;
  const connectionText = connectionTexts[statusCall];

  const title = getText(
    isEndButtonDisabled
      ? 'cx_helpcenter_outbound_call_desc_ended'
      : 'cx_helpcenter_minimized_call_customer_service',
  );
  let subtitle = mapToClock(stopwatch);
  if (connectionText) subtitle = `${getText(connectionText)}${dots}`;
  else if (!isAgentPresent && !isEndButtonDisabled) {
    subtitle = `${getDescription(stopwatch, statusCall, crText?.InApp_Call) ?? ''}${dots}`;
  }

  return (
    <PressArea
      {...inertWhile(bar.state.showCall)}
      // A larger target for a finger. Everyone else has the button at its end.
      accessibilityRole="none"
      accessible={false}
      tabIndex={-1}
      disabled={isDisabled}
      onPress={handleMaximized}
      testID="frame-minimized-call"
      style={[
        styles.bar,
        {
          // Its ground lies under the status bar, below which an Android root begins.
          marginTop: isAndroid() ? -top : 0,
          paddingTop: top + 8,
          backgroundColor: KZComponents.KZStyleSurfaceBgcolorInvert,
        },
      ]}
    >
      {isIndicatorShown && (
        <AgentIndicator
          color={
            triggerAgentLeaveIndicator
              ? KZComponents.KZStyleSurfaceBgcolorError
              : KZComponents.KZStyleSurfaceBgcolorHighlight
          }
          onReachText={() => setIsColorBehindText(true)}
          testID="frame-call-end-indicator"
        />
      )}
      <View>
        <PhoneIcon width={24} height={24} accentColor={iconColor} />
      </View>
      <View style={styles.texts}>
        <KZText variant="uiLarge" ink={ink} numberOfLines={1} testID="label-minimized-call-title">
          {title}
        </KZText>
        <KZText
          ink={ink}
          numberOfLines={1}
          style={[styles.subtitle, { maxWidth: ZNKUtil.getScreenWidth() - 96 }]}
          testID={connectionText ? 'label-minimized-call-desc-error' : 'label-minimized-call-desc'}
        >
          {subtitle}
        </KZText>
      </View>
      <PressArea
        accessibilityRole="button"
        accessibilityLabel={getText('cx_call_maximize_accessibility_label')}
        disabled={isDisabled}
        hitSlop={8}
        onPress={handleMaximized}
        testID="button-maximize-call"
        style={[
          styles.maximize,
          {
            borderColor: KZComponents.KZStyleLineBordercolorBoldInvert,
            backgroundColor: isDark ? KZComponents.KZUiTabIconInkActive : 'transparent',
          },
        ]}
      >
        <MaximizeIcon width={16} height={16} accentColor={iconColor} />
      </PressArea>
    </PressArea>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    paddingHorizontal: 16,
    paddingBottom: 24,
    overflow: 'hidden',
  },
  texts: { flex: 1 },
  subtitle: { opacity: 0.6 },
  maximize: { padding: 8, borderWidth: 1, borderRadius: 999 },
});
