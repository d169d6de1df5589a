import { useInAppCall } from '@/cx/call/useInAppCall';
import { PhoneNumberListTray } from '@/cx/contactUs/callTray/PhoneNumberListTray';
import type { ContactUsLanding } from './useContactUsLandingPage';

/** The ways to call customer service from the contact-us page, which also starts the calls. */
export function LandingCallTray({ landing }: { landing: ContactUsLanding }) {
  const { bookingCardCRText, handleCloseCallTray } = landing;
  const callModuleHook = useInAppCall({ enabledListener: false, handleCloseCallTray });
  return (
    <PhoneNumberListTray
      isVisible={landing.isCallTrayOpen}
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
