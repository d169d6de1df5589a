import { useEffect } from 'react';
import { useInAppCall } from '@/cx/call/useInAppCall';
import { PhoneNumberListTray } from '@/cx/contactUs/callTray/PhoneNumberListTray';
import { useLatest } from '@/platform/useLatest';
import type { CompatNavigation } from '@/shared/navigation/types';
import type { ContactUsLanding } from './useContactUsLandingPage';

interface LandingCallTrayProps {
  /** Of the page, whose header makes room for the open tray. */
  navigation: CompatNavigation;
  landing: ContactUsLanding;
}

/** The ways to call customer service from the contact-us page, which also starts the calls. */
export function LandingCallTray({ navigation, landing }: LandingCallTrayProps) {
  const { bookingCardCRText, handleCloseCallTray, isCallTrayOpen } = landing;
  const latestNavigation = useLatest(navigation);
  useEffect(() => {
    if (!isCallTrayOpen) return;
    const showHeader = (headerShown: boolean) =>
      latestNavigation.current.setOptions({ headerShown });
    showHeader(false);
    // Also when the page has something else to show, since only the header leads back.
    return () => showHeader(true);
  }, [isCallTrayOpen, latestNavigation]);

  const callModuleHook = useInAppCall({ enabledListener: false, handleCloseCallTray });
  return (
    <PhoneNumberListTray
      isVisible={isCallTrayOpen}
      isNoBIDEligableInAppCall={landing.isNoBIDEligableInAppCall}
      inAppCallText={{
        title: bookingCardCRText?.InAppCall_Entry_Point_Title,
        description: bookingCardCRText?.InAppCall_Entry_Point_Description,
      }}
      phoneTrayCRText={landing.phoneTrayCRText}
      onDismiss={handleCloseCallTray}
      selectableProductList={landing.selectableProductList}
      supportedLangAndPhone={landing.supportedLangAndPhone}
      transactionData={landing.selectedBookingData}
      trackFunctionByEventType={landing.trackFunctionByEventType}
      trackFunctionBySectionName={landing.trackFunctionBySectionName}
      callModuleHook={callModuleHook}
      otherChannelMaintenanceCRText={landing.otherChannelMaintenanceCRText}
      setIsTrayListScrolled={landing.setIsTrayListScrolled}
    />
  );
}
