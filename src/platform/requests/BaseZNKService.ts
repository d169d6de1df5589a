import axios, { AxiosError, type AxiosProgressEvent } from 'axios';

const DEFAULT_TIMEOUT = 15000;

/** A phone refuses to send a body with these, so their record travels in a header. */
const METHODS_WITHOUT_BODY = new Set(['GET', 'HEAD']);
const RECORD_HEADER = 'x-request-record';

/** What a request carries, as JSON. */
interface RequestRecord {
  /** The caller's own body. */
  data?: object;
  /** The session that asks. */
  context: Record<string, unknown>;
  clientInterface?: string;
}

export type RequestArguments = [
  method: string,
  /** Follows the base address directly. */
  path: string,
  body?: object,
  headers?: Record<string, string>,
  /** Further fields of the context. */
  extra?: object,
];

export interface RequestConfiguration<Data = RequestRecord | FormData> {
  method: string;
  url: string;
  headers: Record<string, string>;
  data: Data;
  /** Milliseconds until the whole answer must be there. */
  timeout: number;
  onUploadProgress?: (event: AxiosProgressEvent) => void;
}

export interface RequestAnswer<Body = unknown> {
  status: number;
  /** The parsed body. */
  data: Body;
}

/** Keeps nothing of what was sent, so that reporting it gives no session away. */
export class RequestError extends Error {
  constructor(
    message: string,
    readonly code?: string,
    /** Absent when no answer arrived. */
    readonly response?: RequestAnswer,
  ) {
    super(message);
  }
}

/** Sends the requests of one backend service. A subclass says where to, and in whose name. */
export abstract class BaseZNKService {
  timeout = DEFAULT_TIMEOUT;
  logger: (...details: unknown[]) => void = () => {};

  /** `name` is what the log calls this service. */
  constructor(readonly name = 'service') {}

  abstract isStaging(): boolean;
  abstract getStagingUrl(): string;
  abstract getProductionUrl(): string;
  /** Every failed request passes here on its way to the caller. */
  abstract handleError(request: RequestConfiguration, error: RequestError): never;

  getBaseUrl(): string {
    return this.isStaging() ? this.getStagingUrl() : this.getProductionUrl();
  }

  getHeader(headers: Record<string, string> = {}): Record<string, string> {
    return headers;
  }

  getContext(extra: object = {}): Record<string, unknown> {
    return { ...extra };
  }

  getData(body?: object, extra?: object): RequestRecord {
    return { data: body, context: this.getContext(extra) };
  }

  _getConfig(
    request: Omit<RequestConfiguration<RequestRecord>, 'timeout'>,
  ): RequestConfiguration<RequestRecord> {
    return { ...request, timeout: this.timeout };
  }

  constructConfig(...request: RequestArguments): RequestConfiguration<RequestRecord> {
    const [method, path, body, headers, extra] = request;
    return this._getConfig({
      method,
      url: this.getBaseUrl() + path,
      headers: this.getHeader(headers),
      data: this.getData(body, extra),
    });
  }

  async fetch<Body = unknown>(...request: RequestArguments): Promise<RequestAnswer<Body>> {
    return this._validateAndExecuteFetch(this.constructConfig(...request));
  }

  async _validateAndExecuteFetch<Body = unknown>(
    request: RequestConfiguration,
  ): Promise<RequestAnswer<Body>> {
    const log = (outcome: unknown) =>
      this.logger(this.name, request.method, request.url.split('?', 1)[0], outcome);
    // A phone's own time-out may start anew with every piece that arrives.
    const deadline = new AbortController();
    const timer = setTimeout(() => deadline.abort(), request.timeout);
    try {
      const { status, data } = await axios.request<Body>({
        ...withRecordInPlace(request),
        signal: deadline.signal,
      });
      log(status);
      return { status, data };
    } catch (failure) {
      const error = deadline.signal.aborted
        ? new RequestError('The request took too long.', AxiosError.ECONNABORTED)
        : asRequestError(failure as AxiosError);
      log(error.response?.status ?? error.code);
      return this.handleError(request, error);
    } finally {
      clearTimeout(timer);
    }
  }
}

function withRecordInPlace(request: RequestConfiguration) {
  const { data, headers } = request;
  if (!METHODS_WITHOUT_BODY.has(request.method)) return request;
  const record = encodeURIComponent(JSON.stringify(data));
  return { ...request, data: undefined, headers: { ...headers, [RECORD_HEADER]: record } };
}

function asRequestError({ message, code, response }: AxiosError): RequestError {
  return new RequestError(
    message,
    code,
    response && { status: response.status, data: response.data },
  );
}
