import { useIsMutating } from '@tanstack/react-query';
import { useChatEntryPointPageTracker } from '@/cx/contactUs/chatEntry/useChatEntryPointPageTracker';
import {
  type ConversationSubject,
  submitConversationKey,
  useSubmitConversationPreInteraction,
} from '@/cx/contactUs/chatEntry/useSubmitConversationPreInteraction';
import { EVENT_SOURCE, SECTION_NAME } from '@/cx/shared/cxConstants';
import { untilOpened } from '@/platform/openOnce';
import { useOneAtATime } from '@/platform/useOneAtATime';
import type { CompatNavigation } from '@/shared/navigation/types';

interface StartChatOptions {
  navigation: CompatNavigation;
  sectionName?: string;
  /** What the event of an attempt tells of the chat's subject. */
  about: Record<string, unknown>;
  onSuccess?: () => void;
}

/** Whether a chat is about to begin, wherever it was asked for. */
export const useIsChatStarting = () =>
  useIsMutating({ mutationKey: submitConversationKey, exact: true }) > 0;

/** Begins a chat from one control of the chat entry page. */
export function useStartChat({
  navigation,
  sectionName = SECTION_NAME.CHAT_PRODUCT_DETAIL_PAGE,
  about,
  onSuccess,
}: StartChatOptions) {
  const { trackFunctionBySectionName } = useChatEntryPointPageTracker({ navigation });
  const { isLoading, mutateAsync } = useSubmitConversationPreInteraction({
    trackingFn: (outcome) =>
      trackFunctionBySectionName(sectionName, {
        eventSource: EVENT_SOURCE.CLICK_SEND_MESSAGE,
        actionLabel: JSON.stringify({ isFormless: 'TRUE', ...about, ...outcome }),
      }),
    onSuccess,
  });

  /** Answers whether the chat began, or with nothing for a press that came too soon after another. */
  const startChat = useOneAtATime(async (subject: ConversationSubject) => {
    try {
      await mutateAsync(subject);
    } catch {
      return false;
    }
    await untilOpened();
    return true;
  });
  return { isLoading, startChat };
}
