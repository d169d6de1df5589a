import { useImageResource } from '@/shared/content/useImageResource';
import { CCSurveyImageResource } from './ratingConstants';

/** The picture of both surveys, which is asked for once while the app runs. */
export const useSurveyIllustration = () =>
  useImageResource({
    key: CCSurveyImageResource,
    staleTime: Number.POSITIVE_INFINITY,
    refetchOnWindowFocus: false,
  });
