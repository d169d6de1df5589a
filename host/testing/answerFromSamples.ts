import { existsSync, readFileSync } from 'node:fs';
import path from 'node:path';
import axios, { AxiosError, type AxiosResponse } from 'axios';
import { type BackendHost, backendHosts } from '@/platform/requests/backendHosts';

interface SampleRequest {
  /** Without host and locale. */
  path: string;
  body: Record<string, unknown>;
}

/** By the end of a path: a status that refuses, or a body in place of the sample. */
type Exceptions = Record<string, number | object | undefined>;

/**
 * Gives every request the answer that the page in a browser would get, but for the exceptions, which can change
 * while the test runs. Notes the requests in the list that it returns.
 */
export function answerFromSamples(customer = '', exceptions: Exceptions = {}): SampleRequest[] {
  const sent: SampleRequest[] = [];
  axios.defaults.adapter = async (config) => {
    const { hostname, pathname } = new URL(config.url ?? '');
    const requested = pathname.replace(/^\/[a-z]{2}-[a-z]{2}(?=\/)/, '');
    const body = JSON.parse(config.data).data ?? {};
    sent.push({ path: requested, body });

    const name = Object.keys(exceptions).find((end) => requested.endsWith(end));
    const exception = name && exceptions[name];
    const sample = exception || readSample(customer, serviceOf(hostname) + requested, body);
    const response: AxiosResponse = {
      status: typeof sample === 'number' ? sample : 200,
      data: JSON.stringify(sample),
      statusText: '',
      headers: {},
      config,
    };
    if (response.status === 200) return response;
    throw new AxiosError('Refused', AxiosError.ERR_BAD_RESPONSE, config, undefined, response);
  };
  return sent;
}

const serviceOf = (hostname: string) =>
  Object.entries<BackendHost>(backendHosts).find(
    ([, { production, staging }]) => hostname === production || hostname === staging,
  )?.[0];

function readSample(customer: string, address: string, body: Record<string, unknown>) {
  const folder = path.resolve(__dirname, '../backend');
  const file = [path.join('customers', customer, address), address]
    .map((place) => path.join(folder, `${place}.json`))
    .find((place) => existsSync(place));
  if (!file) return 404;
  const sample = JSON.parse(readFileSync(file, 'utf8'));
  return sample.$by ? sample[String(body[sample.$by])] : sample;
}
