import type { ScreenMap } from '@/shared/navigation/types';
import { SurveyScreen } from './SurveyScreen';
import { ROUTE_NPS_DETAIL } from './surveyRouteNames';

export const surveyScreenMap: ScreenMap = { [ROUTE_NPS_DETAIL]: SurveyScreen };
