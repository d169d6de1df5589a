import { useEffect, useState } from 'react';
import { ZNKSnackbarContainer } from '@/kits/znk';
import { getText } from '@/localisation/i18nFacade';
import { useOneAtATime } from '@/platform/taps/useOneAtATime';
import { qsToObject } from '@/shared/links/queryStringUtil';
import { getSubmitBarHeight } from './surveyLayout';
import { fetchSurvey, type SurveyContent, type SurveyDetail, submitSurvey } from './surveyService';
import {
  TrackClickGenericBanner,
  TrackClickScore,
  TrackClickSubmit,
  TrackLoadPage,
  TrackSelectVerbatim,
} from './surveyTracker';

const ALREADY_SUBMITTED = 'ALREADY_SUBMITTED';

const getSurveyId = (link: string) => link.split('/survey/')[1]?.split(/[?#]/)[0];

/** What is asked next depends on the score. */
function getBand(content: SurveyContent | undefined, score: number | undefined) {
  if (score === undefined) return undefined;
  if (score <= 6) return content?.detractor;
  return score <= 8 ? content?.passive : content?.promoter;
}

/** The survey of a link, with the customer's answers until they are sent. */
export function useNpsSurvey(deepLink: string) {
  const [survey, setSurvey] = useState<SurveyDetail>();
  const [isLoading, setIsLoading] = useState(true);
  const [hasFailed, setHasFailed] = useState(false);
  const [isSubmitted, setIsSubmitted] = useState(false);
  const [score, setScore] = useState<number>();
  const [verbatims, setVerbatims] = useState<string[]>([]);
  const [textAnswer, setTextAnswer] = useState('');

  const { surveyId = '', content } = survey ?? {};
  const band = getBand(content, score);
  const isVerbatimRequired = content?.isVerbatimRequired;

  const { s_mb: bookingId, ...query } = qsToObject(deepLink);
  const origin = { url: deepLink, maskedBookingId: bookingId, maskingRule: '' };
  const scoreFields = {
    ...origin,
    surveyId,
    score: String(score),
    verbatimRequired: isVerbatimRequired ?? false,
  };

  const load = useOneAtATime(async () => {
    setIsLoading(true);
    setHasFailed(false);
    const id = getSurveyId(deepLink);
    const data = id ? (await fetchSurvey(id, bookingId ?? '')).data : null;
    const found = data?.surveyId ? data : undefined;
    setSurvey(found);
    setHasFailed(!found);
    setIsLoading(false);
    if (found?.status === ALREADY_SUBMITTED) {
      setIsSubmitted(true);
      return;
    }
    const { utmId, utmCampaign, utmSource, utmMedium, funnelId, funnelSource } = query;
    TrackLoadPage({
      ...origin,
      utmId,
      utmCampaign,
      utmSource,
      utmMedium,
      funnelId,
      funnelSource,
      surveyId: found?.surveyId ?? '',
      imageUrl: found?.imageBanner ?? '',
      result: found ? 'SUCCESS' : 'FAILED',
      rationale: '',
      hasBannerLink: false,
    });
  });

  useEffect(() => {
    load();
  }, [load]);

  const submit = useOneAtATime(async () => {
    if (!surveyId || score === undefined || isSubmitted) return;
    setIsLoading(true);
    const answer = { score, verbatim: verbatims, textAnswer };
    const { data } = await submitSurvey(surveyId, bookingId, answer);
    setIsLoading(false);
    if (data?.status === 'SUCCESS') {
      setIsSubmitted(true);
    } else if (data?.status === ALREADY_SUBMITTED) {
      // An earlier try has arrived, and only its answer was lost.
      setSurvey({ ...survey, status: ALREADY_SUBMITTED });
      setIsSubmitted(true);
    } else {
      ZNKSnackbarContainer.show({
        message: getText('survey_nps_submit_failed'),
        variant: ZNKSnackbarContainer.VARIANT.ALERT,
        duration: 3000,
        position: 'bottom',
        // The customer may want to press the button again.
        offset: getSubmitBarHeight(),
      });
    }
    TrackClickSubmit(verbatims, {
      ...scoreFields,
      verbatimRequired: isVerbatimRequired,
      result: data?.status ?? 'FAILED',
      rationale: '',
      openEndedAnswer: textAnswer,
    });
  });

  return {
    survey,
    band,
    isLoading,
    hasFailed,
    isSubmitted,
    wasSubmittedBefore: survey?.status === ALREADY_SUBMITTED,
    score,
    verbatims,
    textAnswer,
    canSubmit: isVerbatimRequired ? verbatims.length > 0 : score !== undefined,
    load,
    submit,
    setTextAnswer,
    chooseScore(chosen: number) {
      setScore(chosen);
      // Another band has other options.
      if (getBand(content, chosen) !== band) setVerbatims([]);
      TrackClickScore({ ...scoreFields, score: String(chosen) });
    },
    chooseVerbatims(chosen: string[]) {
      setVerbatims(chosen);
      TrackSelectVerbatim(chosen, scoreFields);
    },
    trackBanner: () =>
      TrackClickGenericBanner({
        ...origin,
        surveyId,
        verbatimRequired: isVerbatimRequired ?? false,
        hasBannerLink: Boolean(content?.genericBanner),
        bannerLink: content?.genericBanner?.deepLink ?? '',
      }),
  };
}
