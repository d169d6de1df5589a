import { useIsMutating, useMutation, useQueryClient } from '@tanstack/react-query';
import { useEffect, useState } from 'react';
import { getText } from '@/localisation/i18nFacade';
import { isAndroid } from '@/platform/operatingSystem';
import { safeAwait } from '@/platform/safeAwait';
import { untilOpened } from '@/platform/taps/openOnce';
import { useOneAtATime } from '@/platform/taps/useOneAtATime';
import { analyticsTracker } from '@/platform/tracking/analyticsTracker';
import { useLatest } from '@/platform/useLatest';
import { openSurveyForm } from './openSurveyForm';
import {
  ERROR_TIMEOUT,
  GRADIENT_COLORS,
  GRADIENT_POINTS,
  getRatingCategory,
  type RatingCategory,
} from './ratingConstants';
import { readAnswer, SupportTicketVersion, sendSupportTicketRating } from './ratingRequests';
import { useSurveyIllustration } from './useSurveyIllustration';

export const VNCXTypes = {
  CRM_CLOSED_TICKET_SURVEY: 'CRM_CLOSED_TICKET_SURVEY',
  CRM_PENDING_TICKET_SURVEY: 'CRM_PENDING_TICKET_SURVEY',
} as const;

/** Whether a button sends the stars, or the press on one of them. */
export const CRMSurveyVariants = {
  WITH_BUTTON: 'WITH_BUTTON',
  WITHOUT_BUTTON: 'WITHOUT_BUTTON',
} as const;

/** What the host's chat knows of a survey. */
export interface CxSurveyDetail {
  type?: keyof typeof VNCXTypes | (string & {});
  /** Of a customer who has rated before; else missing or empty. */
  rating?: number | string | null;
  ticketId?: string;
  caseNumber?: string;
  variant?: keyof typeof CRMSurveyVariants | (string & {});
}

export interface AgentSurveyProps {
  vintrelCxDetail: CxSurveyDetail;
  channelId: string;
  messageId: string;
}

const AFTER = 'cx_agent_survey_message_bubble_post_survey_title';
const SKIPPED = 'cx_agent_survey_message_bubble_skipped_survey_subtitle';

/** The ends of the names that the texts after a rating have. */
const suffixes: Record<RatingCategory, 'bad' | 'neutral' | 'good'> = {
  unanswered: 'good',
  bad: 'bad',
  neutral: 'neutral',
  good: 'good',
};

export type AgentSurveyState = ReturnType<typeof useAgentSurvey>;

/** The state of one survey in a chat, from the stars to the form in which the customer says more. */
export function useAgentSurvey({ vintrelCxDetail, channelId, messageId }: AgentSurveyProps) {
  const { type, ticketId, caseNumber, variant } = vintrelCxDetail;
  // The host's chat may hand over a text.
  const givenRating = Number(vintrelCxDetail.rating) || undefined;
  const withSubmitButton = variant === CRMSurveyVariants.WITH_BUTTON;

  const [firstRating] = useState(givenRating);
  const [ratingState, setRatingState] = useState(givenRating);
  const [isSubmitted, setIsSubmitted] = useState(givenRating !== undefined);
  const [error, setError] = useState<Error>();
  const latest = useLatest({ isSubmitted });

  useEffect(() => {
    if (firstRating === undefined) trackSurvey(ticketId, caseNumber);
  }, [firstRating, ticketId, caseNumber]);

  useEffect(() => {
    if (givenRating === undefined) return;
    setRatingState(givenRating);
    setIsSubmitted(true);
  }, [givenRating]);

  useEffect(() => {
    if (!error) return;
    const timer = setTimeout(() => setError(undefined), ERROR_TIMEOUT);
    return () => clearTimeout(timer);
  }, [error]);

  const queryClient = useQueryClient();
  const submission = {
    mutationKey: ['submitSupportTicketRating', channelId, messageId],
    exact: true,
  };
  // The chat may have drawn the bubble anew meanwhile.
  const isLoading = useIsMutating(submission) > 0;
  const { mutateAsync } = useMutation({
    mutationKey: submission.mutationKey,
    retry: false,
    async mutationFn(surveyRating: number) {
      const version = SupportTicketVersion.CrmSurvey;
      const answer = await readAnswer(
        sendSupportTicketRating({ channelId, messageId, surveyRating, version }),
      );
      if (!answer?.surveyFormUrl) throw new Error('');
      openSurveyForm(answer.surveyFormUrl, getText('cx_agent_survey_webview_page_title'));
    },
    onSuccess() {
      setError(undefined);
      setIsSubmitted(true);
    },
    onError(failure) {
      setError(failure);
      // Stars that were taken once stay, whatever becomes of the form.
      if (!withSubmitButton && !latest.current.isSubmitted) setRatingState(undefined);
    },
  });

  const submit = useOneAtATime(async (rating: number) => {
    setRatingState(rating);
    const [, failure] = await safeAwait(mutateAsync(rating));
    if (!failure) await untilOpened();
  });
  function handleSubmitRating(rating: number | undefined) {
    if (rating && queryClient.isMutating(submission) === 0) submit(rating);
  }

  const { data: imageData, isFetching: isFetchingImage } = useSurveyIllustration();
  const category = getRatingCategory(ratingState);
  const look = isSubmitted
    ? ({
        bubbleTitle: getText(`${AFTER}_${suffixes[category]}`),
        bubbleSubtitle: getText(`${SKIPPED}_${suffixes[category]}`),
        buttonLabel: getText('cx_agent_survey_message_bubble_skipped_survey_button'),
        titleColor:
          category === 'bad' || category === 'neutral'
            ? 'KZStyleTextInkPrimary'
            : 'KZStyleTextInkHighlight',
        subtitleColor: 'KZStyleTextInkSecondary',
        gradientColors: GRADIENT_COLORS[category],
        gradientStart: GRADIENT_POINTS.answered.start,
        gradientEnd: GRADIENT_POINTS.answered.end,
      } as const)
    : ({
        bubbleTitle: getText(
          type === VNCXTypes.CRM_PENDING_TICKET_SURVEY
            ? 'cx_agent_survey_temp_message_bubble_entrypoint_title'
            : 'cx_agent_survey_message_bubble_entrypoint_title',
        ),
        bubbleSubtitle: getText(
          error
            ? 'cx_agent_survey_message_bubble_entrypoint_error_subtitle'
            : 'cx_agent_survey_message_bubble_entrypoint_subtitle',
        ),
        buttonLabel: getText('cx_agent_survey_message_bubble_entrypoint_submit_button'),
        titleColor: 'KZStyleTextInkHighlight',
        subtitleColor: error ? 'KZStyleTextInkHighlightRed' : 'KZStyleTextInkSecondary',
        gradientColors: GRADIENT_COLORS.good,
        gradientStart: GRADIENT_POINTS.unanswered.start,
        gradientEnd: GRADIENT_POINTS.unanswered.end,
      } as const);

  return {
    ...look,
    buttonLabel: error
      ? getText('cx_agent_survey_message_bubble_skipped_survey_error_button')
      : look.buttonLabel,
    postRatingRatingLabel: getText('cx_agent_survey_message_bubble_post_survey_rating_label'),
    isSubmitted,
    ratingState,
    setRatingState,
    handleSubmitRating,
    isLoading,
    isError: error,
    imageData,
    isFetchingImage,
    getRatingCategory,
    withSubmitButton,
  };
}

/** Tells that a customer is asked for a rating, and for which ticket. */
function trackSurvey(ticketId: string | undefined, caseNumber: string | undefined): void {
  const common = { pageName: 'survey system', eventHitId: `${ticketId ?? ''}_${Date.now()}` };
  analyticsTracker.track('cc.eventAction', {
    ...common,
    actionCategory: 'customer_survey',
    actionName: 'view',
    actionLabel: 'survey_page',
  });
  analyticsTracker.track('cc.eventPropertiesSurvey', {
    ...common,
    platform: isAndroid() ? 'ANDROID' : 'IOS',
    alchemer: JSON.stringify({ ticketId }),
    salesforce: JSON.stringify({ caseNumber }),
  });
  analyticsTracker.sync();
}
