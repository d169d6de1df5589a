export interface OutgoingRequest<Data = object | undefined> {
  method: string;
  url: string;
  headers: Record<string, string | null | undefined>;
  /** A form, or what travels as JSON. */
  data: Data;
  /** Milliseconds until the whole answer must be there. For a form they begin anew whenever more of it is sent. */
  timeout: number;
  onUploadProgress?: (progress: UploadProgress) => void;
}

interface UploadProgress {
  /** Bytes. */
  loaded: number;
  /** Absent while nobody knows. */
  total?: number;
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
    readonly code?: 'ECONNABORTED' | 'ERR_NETWORK',
    /** Absent when no answer arrived. */
    readonly response?: RequestAnswer,
  ) {
    super(message);
  }
}

type OutcomeListener = (url: string, outcome: RequestAnswer | RequestError) => void;

const outcomeListeners = new Set<OutcomeListener>();

/** Tells how each request ends, from now on until the result is called. */
export function listenForOutcomes(listener: OutcomeListener): () => void {
  outcomeListeners.add(listener);
  return () => outcomeListeners.delete(listener);
}

/** Milliseconds that a phone itself gives a form. Android counts them from the start, however much still gets through. */
const LONGEST_UPLOAD = 3_600_000;

/** Resolves with a good answer. Any other, or none in time, rejects with a `RequestError`. */
export const sendRequest = <Body>(outgoing: OutgoingRequest) =>
  new Promise<RequestAnswer<Body>>((resolve, reject) => {
    const { method, url, data, timeout, onUploadProgress } = outgoing;
    const request = new XMLHttpRequest();
    request.open(method, url);
    // Without a limit an iPhone takes one of its own, and gives up on a booking that may take longer.
    request.timeout = isForm(data) ? LONGEST_UPLOAD : timeout;
    setHeaders(request, outgoing);

    function end(outcome: RequestAnswer | RequestError) {
      clearTimeout(timer);
      request.onloadend = null;
      for (const listener of outcomeListeners) listener(url, outcome);
      if (outcome instanceof RequestError) reject(outcome);
      else resolve(outcome as RequestAnswer<Body>);
    }
    function giveUp() {
      end(tookTooLong());
      request.abort();
    }
    // An iPhone's own time-out starts anew with every piece that arrives.
    let timer = setTimeout(giveUp, timeout);

    // An answer that breaks off keeps its good status on phones: only these events tell it from a whole one.
    let failure: RequestError | undefined;
    const startedAt = Date.now();
    request.onerror = () => {
      // Android calls its own time-out an error.
      failure = Date.now() - startedAt < request.timeout ? noAnswer() : tookTooLong();
    };
    request.ontimeout = () => {
      failure = tookTooLong();
    };
    request.onloadend = () => end(failure ?? readOutcome(request));

    if (isForm(data)) {
      // On a weak connection a photo takes minutes. Only one that stands still is given up.
      request.upload.onprogress = ({ loaded, total, lengthComputable }) => {
        clearTimeout(timer);
        timer = setTimeout(giveUp, timeout);
        onUploadProgress?.({ loaded, total: lengthComputable ? total : undefined });
      };
    }
    request.send(isForm(data) ? data : JSON.stringify(data));
  });

const tookTooLong = () => new RequestError('The request took too long.', 'ECONNABORTED');
const noAnswer = () => new RequestError('No answer arrived.', 'ERR_NETWORK');

const isForm = (data: object | undefined): data is FormData => data instanceof FormData;

/** Each header once, however its name is written. A form's type names a boundary that only its sender knows. */
function setHeaders(request: XMLHttpRequest, { headers, data }: OutgoingRequest): void {
  const all: OutgoingRequest['headers'] = {
    accept: 'application/json, text/plain, */*',
    'content-type': data && 'application/json',
  };
  for (const name in headers) all[name.toLowerCase()] = headers[name];
  if (isForm(data)) all['content-type'] = undefined;
  for (const name in all) {
    const value = all[name];
    if (value != null) request.setRequestHeader(name, value);
  }
}

function readOutcome({ status, responseText }: XMLHttpRequest): RequestAnswer | RequestError {
  if (status === 0) return noAnswer();
  const answer = { status, data: parse(responseText) };
  return status >= 200 && status < 300
    ? answer
    : new RequestError(`The answer has status ${status}.`, undefined, answer);
}

/** What isn't JSON stays the text that it is. */
function parse(body: string): unknown {
  try {
    return JSON.parse(body);
  } catch {
    return body;
  }
}
