import { getText, type TextKey } from '@/localisation/i18nFacade';
import { isRecord } from '@/platform/isRecord';

/** What failed requests and answers that refuse call the text meant for customers, the best one first. */
const FAILURE_TEXTS = ['userErrorMessage'];
const ANSWER_TEXTS = ['userErrorMessage', 'errorMessage', 'userDisplayMessage', 'message'];

/**
 * What to tell a customer whose request came to nothing: the backend's own words, else the text of
 * `fallback`. Never empty.
 *
 * `refusal` is the error that a request was rejected with, or the answer that says no (also a part of it,
 * such as its dialog). An error's technical message is not for customers. Where no answer came at all,
 * `noAnswer` may name a text of its own, such as one about the connection.
 */
export function getRefusalText(
  refusal: unknown,
  fallback: TextKey,
  noAnswer: TextKey = fallback,
): string {
  const isFailure = refusal instanceof Error || (isRecord(refusal) && 'response' in refusal);
  if (!isFailure) return findWords(refusal, ANSWER_TEXTS) ?? getText(fallback);
  const { response } = refusal as { response?: { data?: unknown } };
  if (!response) return getText(noAnswer);
  return findWords(response.data, FAILURE_TEXTS) ?? getText(fallback);
}

function findWords(body: unknown, fields: string[]): string | undefined {
  if (!isRecord(body)) return undefined;
  return fields
    .map((field) => body[field])
    .find((text): text is string => typeof text === 'string' && text.trim() !== '');
}
