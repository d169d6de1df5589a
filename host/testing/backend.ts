import axios, { AxiosError, type AxiosResponse } from 'axios';

export interface SentRequest {
  method?: string;
  url?: string;
  headers: Record<string, unknown>;
  /** The parsed JSON body, or the form. */
  body: unknown;
  timeout?: number;
}

type BackendAnswer = { status: number; data?: unknown } | 'no connection' | 'no answer';

/**
 * Stands in for every backend host until the test ends: gives these answers in turn, the last one from
 * then on, and returns the list that each request is noted in.
 */
export function answerRequests(...answers: BackendAnswer[]): SentRequest[] {
  const sent: SentRequest[] = [];
  axios.defaults.adapter = async (config) => {
    const { method, url, timeout, data } = config;
    const answer = answers[Math.min(sent.length, answers.length - 1)];
    const headers = config.headers.toJSON();
    sent.push({
      method: method?.toUpperCase(),
      url,
      headers,
      timeout,
      body: data && typeof data === 'string' ? JSON.parse(data) : data,
    });
    if (answer === 'no connection') throw new AxiosError('Network Error', AxiosError.ERR_NETWORK);
    if (answer === 'no answer') {
      return new Promise((_, reject) => {
        config.signal?.addEventListener?.('abort', () => reject(new Error('canceled')));
      });
    }
    const response: AxiosResponse = {
      status: answer.status,
      data: JSON.stringify(answer.data) ?? '',
      statusText: '',
      headers: {},
      config,
    };
    if (answer.status < 300) return response;
    throw new AxiosError('Refused', AxiosError.ERR_BAD_RESPONSE, config, undefined, response);
  };
  return sent;
}
