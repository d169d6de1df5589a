/** What a stand-in needs of the phones' own request: what was asked, and how the native half tells of the answer. */
interface PhoneRequest {
  _method: string;
  _url: string;
  _headers: Record<string, string>;
  _sent: boolean;
  timeout: number;
  abort(): void;
  __didCreateRequest(id: number): void;
  __didUploadProgress(id: number, loaded: number, total: number): void;
  __didReceiveResponse(id: number, status: number, headers: object, url: string): void;
  __didReceiveData(id: number, body: string): void;
  __didCompleteResponse(id: number, error: string, isTimeOut: boolean): void;
}

const PhoneRequest: new () => PhoneRequest =
  // biome-ignore lint/suspicious/noReactNativeDeepImports: no stand-in of ours would fail as the phones' own does.
  require('react-native/Libraries/Network/XMLHttpRequest').default;

/** A request as a backend meets it. */
export interface MetRequest {
  method: string;
  url: string;
  /** By their names in lower case. */
  headers: Record<string, string>;
  /** A text or a form. */
  body: unknown;
  /** The milliseconds after which the phone itself gives up. */
  timeout: number;
}

/** How a request ends without a whole answer. */
export type RequestFailure =
  | 'no connection'
  /** It breaks off after its headers, which said that all is well. */
  | 'broken answer'
  /** The phone itself gives up. */
  | 'time-out'
  | 'aborted'
  /** Nothing happens any more. */
  | 'no answer';

type GivenAnswer = { status: number; body: string } | RequestFailure;

/** Says which answers come late: each waits for what this returns. Meanwhile it may tell how much was sent. */
type Delay = (
  request: MetRequest,
  tellSent: (loaded: number, total: number) => void,
) => Promise<unknown> | undefined;

let giveAnswer: (request: MetRequest) => GivenAnswer;
let delay: Delay;

/** From now on this answers whatever is sent. */
export function answerWith(answer: typeof giveAnswer): void {
  giveAnswer = answer;
  delay = () => undefined;
  Object.assign(globalThis, { XMLHttpRequest: StandInRequest });
}

/** Until the next `answerWith`, the backend hears each request at once, but its answer may take longer. */
export function delayAnswers(until: Delay): void {
  delay = until;
}

/** Keeps answers on their way until the function is called that it returns. */
export function holdAnswers(isHeld: (request: MetRequest) => boolean = () => true): () => void {
  let release = () => {};
  const isReleased = new Promise<void>((resolve) => {
    release = resolve;
  });
  delayAnswers((request) => (isHeld(request) ? isReleased : undefined));
  return release;
}

const REQUEST_ID = 1;

/** The phones' own request, without the native half that would send it. */
class StandInRequest extends PhoneRequest {
  async send(body: unknown) {
    const { _method: method, _url: url, _headers: headers, timeout } = this;
    const request = { method, url, headers, body, timeout };
    this._sent = true;
    this.__didCreateRequest(REQUEST_ID);
    const answer = giveAnswer(request);
    await delay(request, (...sent) => this.__didUploadProgress(REQUEST_ID, ...sent));
    if (typeof answer === 'object') {
      this.__didReceiveResponse(REQUEST_ID, answer.status, {}, url);
      this.__didReceiveData(REQUEST_ID, answer.body);
      this.__didCompleteResponse(REQUEST_ID, '', false);
    } else if (answer === 'aborted') {
      this.abort();
    } else if (answer !== 'no answer') {
      if (answer === 'broken answer') this.__didReceiveResponse(REQUEST_ID, 200, {}, url);
      this.__didCompleteResponse(REQUEST_ID, `Failed: ${answer}`, answer === 'time-out');
    }
  }
}
