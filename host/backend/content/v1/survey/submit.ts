/*
 * Notes in memory that a survey was submitted, which the render call then reads to report it as
 * answered. The answer's text is not kept, and a second submission changes nothing.
 */
import { sample } from '@host/sample';
import type { SurveyAnswer, SurveySubmission } from '@/survey/nps/surveyService';
import type { SurveyMemory } from '../../surveys';

interface Submit {
  data: { surveyId: string; answer: SurveyAnswer };
  answer: SurveySubmission;
}

export default sample<Submit, SurveyMemory>(({ data: { surveyId }, memory }) => {
  const { answeredSurveys = [] } = memory;
  if (answeredSurveys.includes(surveyId)) return { status: 'ALREADY_SUBMITTED' };
  // Stores a new array instead of pushing, which also covers the first submission, when memory has
  // no list to push to.
  memory.answeredSurveys = [...answeredSurveys, surveyId];
  return { status: 'SUCCESS' };
});
