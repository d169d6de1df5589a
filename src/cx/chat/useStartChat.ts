import { useSubmitConversationPreInteraction } from '@/cx/contactUs/chatEntry/useSubmitConversationPreInteraction';
import { EVENT_SOURCE, SECTION_NAME } from '@/cx/shared/cxConstants';
import type { CompatNavigation } from '@/shared/navigation/types';
import { useChatEntryPointPageTracker } from './useChatEntryPointPageTracker';

interface StartChatOptions {
  navigation: CompatNavigation;
  sectionName?: string;
  /** What the event of an attempt tells of the chat's subject. */
  about: Record<string, unknown>;
  onSuccess?: () => void;
}

/** Begins a chat from one control of the chat entry page, and reports the attempt. */
export function useStartChat({
  navigation,
  sectionName = SECTION_NAME.CHAT_PRODUCT_DETAIL_PAGE,
  about,
  onSuccess,
}: StartChatOptions) {
  const { trackFunctionBySectionName } = useChatEntryPointPageTracker({ navigation });
  return useSubmitConversationPreInteraction({
    trackingFn: (outcome) =>
      trackFunctionBySectionName(sectionName, {
        eventSource: EVENT_SOURCE.CLICK_SEND_MESSAGE,
        actionLabel: JSON.stringify({ isFormless: 'TRUE', ...about, ...outcome }),
      }),
    onSuccess,
  });
}
