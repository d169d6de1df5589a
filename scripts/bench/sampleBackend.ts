import { backendAddress } from '@host/backendAddress';
import { createSampleBackend } from '@host/sampleBackend';

interface SampleFiles {
  (file: string): unknown;
  keys(): string[];
}

const files = (
  require as unknown as { context(folder: string, deep: boolean, files: RegExp): SampleFiles }
).context('../../host/backend', true, /^\.\/(?!customers).*\.(json|ts)$/);
const names = new Set(files.keys());

const answerRequest = createSampleBackend((name) => {
  if (names.has(`.${name}.json`)) return files(`.${name}.json`);
  return names.has(`.${name}.ts`)
    ? (files(`.${name}.ts`) as { default: unknown }).default
    : undefined;
});

const answers = new Map<string, ReturnType<typeof answerRequest>>();

/** Works an answer out once: the backend's own time is none of the screens'. */
function findAnswer(address: string, body: unknown) {
  const request = `${address} ${body}`;
  const answer = answers.get(request) ?? answerRequest({ address, body });
  answers.set(request, answer);
  return answer;
}

/** Answers every request at once, so that only the screens take time. */
export class SampleRequest {
  status = 0;
  statusText = '';
  responseText = '';
  onloadend = () => {};
  private address = '';

  open(_method: string, url: string) {
    this.address = backendAddress(url) ?? '';
  }

  send(body: unknown) {
    const answer = findAnswer(this.address, body);
    this.status = answer.status;
    this.responseText = answer.body;
    queueMicrotask(() => this.onloadend());
  }

  setRequestHeader() {}
  getAllResponseHeaders = () => '';
  abort() {}
}

/** The same, but for the requests whose path ends so. */
export const answering = <Data>(path: string, answer: (data: Data) => object) =>
  class extends SampleRequest {
    private isMeant = false;

    open(method: string, url: string) {
      super.open(method, url);
      this.isMeant = url.endsWith(path);
    }

    send(body: string) {
      super.send(body);
      if (!this.isMeant) return;
      this.status = 200;
      this.responseText = JSON.stringify(answer(JSON.parse(body).data));
    }
  };
