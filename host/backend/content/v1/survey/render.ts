/*
 * Looks a survey up by its id and answers with its content and whether it was submitted before, or
 * with 404 if the id is unknown.
 */
import { sample } from '@host/sample';
import type { SurveyDetail } from '@/survey/nps/surveyService';
import { type SurveyMemory, surveys } from '../../surveys';

interface Render {
  data: { id: string };
  answer: SurveyDetail;
}

export default sample<Render, SurveyMemory>(({ data: { id }, memory }) => {
  const survey = surveys[id];
  if (!survey) return 404;
  const isAnswered = memory.answeredSurveys?.includes(id);
  // The spread comes last so that a survey's own status wins: 'answered' stays ALREADY_SUBMITTED
  // although memory may not hold its id.
  return { surveyId: id, status: isAnswered ? 'ALREADY_SUBMITTED' : 'ACTIVE', ...survey };
});
