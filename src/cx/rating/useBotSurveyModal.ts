import { useMutation } from '@tanstack/react-query';
import { useState } from 'react';
import { getText } from '@/localisation/i18nFacade';
import { isAndroid } from '@/platform/operatingSystem';
import { safeAwait } from '@/platform/safeAwait';
import { untilOpened } from '@/platform/taps/openOnce';
import { useOneAtATime } from '@/platform/taps/useOneAtATime';
import { openSurveyForm } from './openSurveyForm';
import {
  closeSupportTicketRating,
  readAnswer,
  SupportTicketVersion,
  sendSupportTicketRating,
} from './ratingRequests';
import { useSurveyIllustration } from './useSurveyIllustration';

export interface BotSurveyModalProps {
  channelId: string;
  messageId: string;
  /** Has the host close the dialog. */
  handleClose: () => void;
}

const version = SupportTicketVersion.BotSurvey;

/** The state of the survey about the virtual assistant. */
export function useBotSurveyModal({ channelId, messageId, handleClose }: BotSurveyModalProps) {
  const [rating, setRating] = useState<number>();

  const { mutate: close } = useMutation({
    mutationKey: ['closeSupportTicketRating', messageId, channelId],
    retry: false,
    async mutationFn() {
      const answer = await readAnswer(closeSupportTicketRating({ channelId, version }));
      if (answer?.success === false) throw new Error(answer.failReason);
    },
  });

  function handleClosePopup() {
    close();
    handleClose();
  }

  const submission = useMutation({
    mutationKey: ['submitSupportTicketRating', messageId, channelId],
    retry: false,
    async mutationFn(surveyRating: number) {
      const answer = await readAnswer(
        sendSupportTicketRating({ channelId, messageId, surveyRating, version }),
      );
      await readAnswer(closeSupportTicketRating({ channelId, version }));
      if (!answer?.surveyFormUrl) throw new Error('Survey form URL is not available');
      openSurveyForm(answer.surveyFormUrl, getText('cx_bot_survey_webview_page_title'));
      if (isAndroid()) handleClosePopup();
    },
  });
  const { isError, isPending } = submission;

  const submit = useOneAtATime(async (chosen: number) => {
    const [, failure] = await safeAwait(submission.mutateAsync(chosen));
    if (!failure) await untilOpened();
  });
  const handleSubmitSurvey = () => rating && submit(rating);

  const { data: imageData, isFetching: isFetchingImage } = useSurveyIllustration();
  return {
    rating,
    imageData,
    isFetchingImage,
    bubbleSubtitle: getText(isError ? 'cx_bot_survey_subtitle_error' : 'cx_bot_survey_subtitle'),
    subtitleColor: isError
      ? ('KZStyleTextInkHighlightRed' as const)
      : ('KZStyleTextInkSecondary' as const),
    ctaButtonLabel: getText(isError ? 'cx_bot_survey_try_again' : 'cx_bot_survey_cta'),
    isErrorForm: isError,
    isSubmittingForm: isPending,
    isSubmitDisabled: isPending || !rating,
    handleUpdateRating: setRating,
    handleSubmitSurvey,
    handleClosePopup,
  };
}
