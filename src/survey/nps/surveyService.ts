import { contentRequest } from '@/shared/services/clients/contentService';

const SURVEY_API_RENDER = '/v1/survey/render';
const SURVEY_API_SUBMIT = '/v1/survey/submit';

export interface SurveyVerbatimOption {
  label: string;
  value: string;
}

/** What is asked of those whose scores lie close together. */
export interface SurveyBand {
  question?: string;
  verbatim?: SurveyVerbatimOption[];
  /** Stands in the box for a free answer. */
  openEndedQuestion?: string;
}

export interface SurveyContent {
  surveyTitle?: string;
  scoreQuestion?: string;
  /** Whether an option must be chosen. */
  isVerbatimRequired?: boolean;
  detractor?: SurveyBand;
  passive?: SurveyBand;
  promoter?: SurveyBand;
  endScreenTitle?: string;
  endScreenSubtitle?: string;
  genericBanner?: { title?: string; body?: string; deepLink?: string };
}

export interface SurveyDetail {
  surveyId?: string;
  /** "ALREADY_SUBMITTED" when this customer has answered before. */
  status?: string;
  imageBanner?: string;
  content?: SurveyContent;
}

export interface SurveyAnswer {
  score: number;
  /** The values of the chosen options, in the order in which they were chosen. */
  verbatim: string[];
  textAnswer: string;
}

export interface SurveySubmission {
  status?: string;
}

export type SurveyServiceResult<Body> =
  { success: true; data: Body } | { success: false; data: null };

const failure = { success: false, data: null } as const;

async function post<Body>(
  path: string,
  body: object,
): Promise<SurveyServiceResult<NonNullable<Body>>> {
  try {
    return { success: true, data: await contentRequest<object, Body>(path)(body) };
  } catch {
    return failure;
  }
}

export const fetchSurvey = (id: string, bookingId: string) =>
  post<SurveyDetail>(SURVEY_API_RENDER, { id, context: { bookingId } });

/** An answer that the backend refuses has failed like one that never arrived. */
export async function submitSurvey(
  surveyId: string,
  bookingId: string | undefined,
  answer: SurveyAnswer,
): Promise<SurveyServiceResult<SurveySubmission>> {
  const body = { surveyId, context: { bookingId }, answer };
  const result = await post<SurveySubmission>(SURVEY_API_SUBMIT, body);
  return result.data?.status === 'FAILED' ? failure : result;
}
