/** A request as a backend meets it. */
export interface MetRequest {
  method: string;
  url: string;
  /** By their names in lower case. */
  headers: Record<string, string>;
  /** A text or a form. */
  body: unknown;
}

export type GivenAnswer = { status: number; body: string } | 'no connection' | 'no answer';

/** Says which answers come late: each waits for what this returns. */
type Delay = (request: MetRequest) => Promise<unknown> | undefined;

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

/** What requests use of a phone's or a browser's own. */
class StandInRequest {
  status = 0;
  responseText = '';
  onloadend: (() => void) | null = null;
  readonly upload = {};
  private readonly request: MetRequest = { method: '', url: '', headers: {}, body: undefined };

  open(method: string, url: string) {
    Object.assign(this.request, { method, url });
  }

  setRequestHeader(name: string, value: string) {
    this.request.headers[name.toLowerCase()] = value;
  }

  async send(body: unknown) {
    this.request.body = body;
    const answer = giveAnswer(this.request);
    await delay(this.request);
    if (answer === 'no answer') return;
    if (answer !== 'no connection') {
      this.status = answer.status;
      this.responseText = answer.body;
    }
    this.onloadend?.();
  }

  abort() {}
}
