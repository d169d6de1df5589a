import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { showTrayError } from '@/cx/call/showTrayError';
import type { InAppCall } from '@/cx/call/useInAppCall';
import type { InAppCallText } from '@/cx/contactUs/callTrayRecords';
import type { ContactUsTransaction, ProductCategory } from '@/cx/contactUs/data/contactUsData';
import type { TrackByEventType } from '@/cx/contactUs/landing/useContactUsTracking';
import { CC_ACTION_CATEGORY, EVENT_SOURCE, EVENT_TYPE } from '@/cx/shared/cxConstants';
import { KZPrimitives, KZText } from '@/kits/kz';
import { getText } from '@/localisation/i18nFacade';
import { useOneAtATime } from '@/platform/taps/useOneAtATime';
import {
  PermissionRequester,
  type PermissionRequesterHandle,
} from '@/shared/permissions/PermissionRequester';
import { InAppCallButton } from './InAppCallButton';

interface InAppCallSectionProps {
  callModuleHook: Pick<InAppCall, 'enterRoom' | 'setLoading'>;
  /** From the wish to call until it has come true or failed. */
  isCallStarting: boolean;
  setIsAskingMicrophone: (isAsking: boolean) => void;
  selectedLanguage: string;
  selectedProduct: ProductCategory | null;
  transactionData?: ContactUsTransaction | null;
  inAppCallText: InAppCallText;
  permissionRef: Ref<PermissionRequesterHandle>;
  isNoBIDCard: boolean;
  /** Asks for the microphone, or first for the product that the call is about. */
  handleClick: (askPermission: boolean) => void;
  setShowSelectProduct: (isShown: boolean) => void;
  trackFunctionByEventType: TrackByEventType;
}

/** Calls customer service inside the app. */
export function InAppCallSection({
  callModuleHook,
  isCallStarting,
  setIsAskingMicrophone,
  selectedLanguage,
  selectedProduct,
  transactionData,
  inAppCallText,
  permissionRef,
  isNoBIDCard,
  handleClick,
  setShowSelectProduct,
  trackFunctionByEventType,
}: InAppCallSectionProps) {
  const trackAnswer = (actionLabel: string) =>
    trackFunctionByEventType(EVENT_TYPE.CC_EVENT, {
      actionCategory: CC_ACTION_CATEGORY.MIC_PERMISSION,
      actionName: EVENT_SOURCE.CLICK_EVENT,
      actionLabel,
    });

  // A second press may be heard before the button is drawn as busy.
  const startCall = useOneAtATime(async () => {
    trackAnswer('allow');
    const start = callModuleHook.enterRoom(
      selectedLanguage,
      selectedProduct,
      transactionData?.bookingData,
    );
    setIsAskingMicrophone(false);
    await start;
    setShowSelectProduct(false);
  });

  function giveUp() {
    trackAnswer('deny');
    callModuleHook.setLoading(false);
    setIsAskingMicrophone(false);
    showTrayError('cx_helpcenter_outbound_call_permission_denied_message', 3000);
  }

  return (
    <View style={styles.section}>
      <KZText variant="uiSmallEm" testID="label-title-in-app-call">
        {getText('cx_helpcenter_outbound_call_label')}
      </KZText>
      <PermissionRequester
        ref={permissionRef}
        onOpenCall={startCall}
        onDenyCall={giveUp}
        titleCallPermission={getText('cx_helpcenter_outbound_call_permission_title')}
        descriptionCallPermission={getText('cx_helpcenter_outbound_call_permission_description')}
        primaryButtonTextCall={getText('cx_helpcenter_outbound_call_permission_accept_text')}
        secondaryButtonTextCall={getText('cx_helpcenter_outbound_call_permission_deny_text')}
      >
        <InAppCallButton
          handleClick={handleClick}
          loading={isCallStarting}
          text={inAppCallText}
          isNoBIDCard={isNoBIDCard}
        />
      </PermissionRequester>
    </View>
  );
}

const styles = StyleSheet.create({ section: { gap: KZPrimitives.KZSize.sm } });
