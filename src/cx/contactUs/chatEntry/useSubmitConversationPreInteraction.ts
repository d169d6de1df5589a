import { useIsMutating, useMutation } from '@tanstack/react-query';
import { DEEPLINK_MYINBOX } from '@/cx/shared/cxConstants';
import { generateUrlWithQueryString } from '@/cx/shared/cxUrlHelpers';
import { ZNKSnackbarContainer } from '@/kits/znk';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { getText } from '@/localisation/i18nFacade';
import { deepLinkOpener } from '@/platform/deepLinkOpener';
import { safeAwait } from '@/platform/safeAwait';
import { untilOpened } from '@/platform/taps/openOnce';
import { useOneAtATime } from '@/platform/taps/useOneAtATime';
import {
  type SubmitConversationPreInteractionRequest,
  SubmitPreInteactionFailReason,
  submitConversationPreInteraction,
} from './chatEntryActions';

const submitConversationKey = ['contactUs', 'submitConversationPreInteraction'];

/** Whether a chat is about to begin, wherever it was asked for. */
export const useIsChatStarting = () =>
  useIsMutating({ mutationKey: submitConversationKey, exact: true }) > 0;

type ConversationSubject = Partial<SubmitConversationPreInteractionRequest>;

interface SubmitConversationOptions {
  /** Called with the outcome of every attempt, for the caller's own event. */
  trackingFn?: (outcome: { status: number | 'FAILED'; data?: unknown }) => void;
  onSuccess?: () => void;
  onError?: (error: Error) => void;
}

const INVALID_BOOKING = 'cx_contactus_page_snackbar_failed_to_validate_bid';
const NO_CHANNEL = 'cx_contactus_page_snackbar_failed_to_create_chat_channel';

/** Opens a conversation with an agent, and the customer's inbox at it. */
export function useSubmitConversationPreInteraction({
  trackingFn,
  onSuccess,
  onError,
}: SubmitConversationOptions = {}) {
  const mutation = useMutation({
    mutationKey: submitConversationKey,

    async mutationFn({
      bookingId = null,
      bookingTitle = null,
      copsProductId = null,
      productLabel = null,
    }: ConversationSubject) {
      const [response, failure] = await safeAwait(
        submitConversationPreInteraction({ bookingId, bookingTitle, copsProductId, productLabel }),
      );
      trackingFn?.({ status: 'FAILED', ...response });
      if (failure) throw failure;
      const { data } = response;
      if (data?.failReason) throw new Error(data.failReason);
      return data;
    },

    onSuccess(answer) {
      onSuccess?.();
      const inbox = `${DEEPLINK_MYINBOX}/${answer?.channelId ?? ''}`;
      const source = 'contact_us_landing_page';
      deepLinkOpener.openURL(generateUrlWithQueryString(inbox, { source }));
    },

    onError(error) {
      onError?.(error);
      const isBookingUnknown =
        error.message === SubmitPreInteactionFailReason.INVALID_OR_UNVERIFIED_BOOKING_ID;
      const text = isBookingUnknown ? INVALID_BOOKING : NO_CHANNEL;
      ZNKSnackbarContainer.show({
        variant: 'ALERT',
        title: getText(`${text}_title`),
        message: getText(`${text}_description`),
        actionText: getText('cx_helpcenter_close_button'),
        position: 'top',
        offset: ZNKUtil.getAppBarHeight(),
        duration: 3000,
      });
    },
  });

  /** Answers whether the chat began, or with nothing for a press that came too soon after another. */
  const startChat = useOneAtATime(async (subject: ConversationSubject) => {
    const [, failure] = await safeAwait(mutation.mutateAsync(subject));
    if (failure) return false;
    await untilOpened();
    return true;
  });
  return { ...mutation, isLoading: mutation.isPending, startChat };
}
