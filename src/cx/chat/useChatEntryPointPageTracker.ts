import {
  DEEPLINK_CONTACTUS_CHAT_ENTRY_POINT,
  EVENT_SOURCE,
  EVENT_TYPE,
  SECTION_NAME,
} from '@/cx/shared/cxConstants';
import { cxTracker } from '@/cx/shared/cxTracker';
import { UserProviderModule } from '@/platform/UserProviderModule';
import type { CompatNavigation } from '@/shared/navigation/types';

interface ChatEntryEvent {
  eventSource: string;
  /** A record as JSON. */
  actionLabel: string;
}

/** Tracks what a customer does on the way to a chat. */
export function useChatEntryPointPageTracker({
  navigation,
}: {
  navigation: Pick<CompatNavigation, 'getParam'>;
}) {
  const surroundings = {
    country: UserProviderModule.getCountry(),
    lang: UserProviderModule.getLanguage(),
    currency: UserProviderModule.getCurrency(),
    deepLinkURL: navigation.getParam<string>('deepLinkURL') || DEEPLINK_CONTACTUS_CHAT_ENTRY_POINT,
  };

  const trackFunctionBySectionName = (sectionName: string, fields: ChatEntryEvent) =>
    cxTracker.trackEvent({
      type: cxTracker.TYPE,
      eventType: EVENT_TYPE.CU_EVENT,
      sectionName,
      ...surroundings,
      ...fields,
    });

  return {
    trackFunctionBySectionName,
    handleTrackClickInputManualBID: (hasBooking: boolean) =>
      trackFunctionBySectionName(SECTION_NAME.CHAT_PRODUCT_DETAIL_PAGE, {
        eventSource: EVENT_SOURCE.CLICK_INPUT_MANUAL_BID,
        actionLabel: JSON.stringify({ isHaveBID: hasBooking ? 'TRUE' : 'FALSE' }),
      }),
    handleTrackSelectProduct: (productType: string | undefined) =>
      trackFunctionBySectionName(SECTION_NAME.CHAT_PRODUCT_LIST_PAGE, {
        eventSource: EVENT_SOURCE.SELECT_PRODUCT,
        actionLabel: JSON.stringify({ productType }),
      }),
  };
}
