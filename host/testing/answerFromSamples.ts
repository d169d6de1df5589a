import { backendAddress } from '../backendAddress';
import { createSampleBackend, readContent } from '../sampleBackend';
import { readSampleFile } from '../sampleFiles';
import { answerWith } from './standInRequests';

interface SentRequest {
  /** Without host and locale. */
  path: string;
  body: Record<string, unknown>;
}

/** By the end of a path: a status that refuses, or a body in place of the sample. */
type Exceptions = Record<string, number | string | object | null | undefined>;

/**
 * Gives every request the answer that the page in a browser would get, but for the exceptions, which can change
 * while the test runs. Notes the requests in the list that it returns.
 */
export function answerFromSamples(customer = '', exceptions: Exceptions = {}): SentRequest[] {
  const sent: SentRequest[] = [];
  const answerRequest = createSampleBackend(readSampleFile);
  answerWith(({ url, headers, body }) => {
    const record = headers['x-request-record'];
    const requested = new URL(url).pathname.replace(/^\/[a-z]{2}-[a-z]{2}(?=\/)/, '');
    sent.push({ path: requested, body: readContent({ body, record }).data });

    const name = Object.keys(exceptions).find((end) => requested.endsWith(end));
    const exception = name ? exceptions[name] : undefined;
    if (exception === undefined) {
      return answerRequest({ address: backendAddress(url) ?? '', body, record, customer });
    }
    return {
      status: typeof exception === 'number' ? exception : 200,
      body: JSON.stringify(exception),
    };
  });
  return sent;
}
