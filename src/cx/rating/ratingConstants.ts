import type { GradientPoint } from '@/kits/common/GradientFill';

/** Opens the web form in which a customer goes on after a rating. */
export const DEEPLINK_AGENT_SURVEY = 'quorvanta://contactus/cssurvey';

export const CCSurveyImageResource = { CC_Survey_Email: ['Survey-Illustration'] };

/** The highest rating of each kind; those above are good. */
export const RATING_THRESHOLDS = { BAD: 2, NEUTRAL: 3 };

/** For how many milliseconds a bubble says that a rating was not sent. */
export const ERROR_TIMEOUT = 4000;

export type RatingCategory = 'unanswered' | 'bad' | 'neutral' | 'good';

export const GRADIENT_COLORS: Record<RatingCategory, readonly [string, string]> = {
  unanswered: ['#F7FCDE', '#FFFFFF'],
  bad: ['#FFE5F9', '#FFFFFF'],
  neutral: ['#FFF1CE', '#FFFFFF'],
  good: ['#F7FCDE', '#FFFFFF'],
};

export const GRADIENT_POINTS: Record<
  'unanswered' | 'answered',
  Record<'start' | 'end', GradientPoint>
> = {
  unanswered: { start: { x: 0, y: 0.5 }, end: { x: 1, y: 0.5 } },
  answered: { start: { x: 0.5, y: 1 }, end: { x: 0.5, y: 0 } },
};

export function getRatingCategory(rating: number | undefined): RatingCategory {
  if (!rating) return 'unanswered';
  if (rating <= RATING_THRESHOLDS.BAD) return 'bad';
  return rating === RATING_THRESHOLDS.NEUTRAL ? 'neutral' : 'good';
}
