import {
  type OutgoingRequest,
  type RequestAnswer,
  type RequestError,
  sendRequest,
} from './sendRequest';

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
  /** The records of the answer that go back to the backend later, as it wrote them. */
  returned?: ReturnedRecords,
];

/**
 * Each by its way through the answer: `plans.spec` is the record of each entry of the list `plans`.
 */
export type ReturnedRecords = string[];

export interface RequestConfiguration<Data = RequestRecord | FormData>
  extends OutgoingRequest<Data> {
  headers: Record<string, string>;
  returned?: ReturnedRecords;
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
    const [method, path, body, headers, extra, returned] = request;
    return this._getConfig({
      method,
      url: this.getBaseUrl() + path,
      headers: this.getHeader(headers),
      data: this.getData(body, extra),
      returned,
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
    try {
      const answer = await sendRequest<Body>(withRecordInPlace(request));
      log(answer.status);
      return answer;
    } catch (failure) {
      const error = failure as RequestError;
      log(error.response?.status ?? error.code);
      return this.handleError(request, error);
    }
  }
}

function withRecordInPlace(request: RequestConfiguration) {
  const { data, headers } = request;
  if (!METHODS_WITHOUT_BODY.has(request.method)) return request;
  const record = encodeURIComponent(JSON.stringify(data));
  return { ...request, data: undefined, headers: { ...headers, [RECORD_HEADER]: record } };
}
