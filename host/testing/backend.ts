import { answerWith, type MetRequest, type RequestFailure } from './standInRequests';

type BackendAnswer = { status: number; data?: unknown } | RequestFailure;

/**
 * Stands in for every backend host until the test ends: gives these answers in turn, the last one from
 * then on, and returns the list that each request is noted in, with its parsed body or its form.
 */
export function answerRequests(...answers: BackendAnswer[]): MetRequest[] {
  const sent: MetRequest[] = [];
  answerWith((request) => {
    const answer = answers[Math.min(sent.length, answers.length - 1)];
    const { body } = request;
    sent.push({ ...request, body: typeof body === 'string' ? JSON.parse(body) : body });
    if (typeof answer === 'string') return answer;
    return { status: answer.status, body: JSON.stringify(answer.data) ?? '' };
  });
  return sent;
}
