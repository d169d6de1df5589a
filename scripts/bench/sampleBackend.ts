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
    const answer = answerRequest({ address: this.address, body });
    this.status = answer.status;
    this.responseText = answer.body;
    queueMicrotask(() => this.onloadend());
  }

  setRequestHeader() {}
  getAllResponseHeaders = () => '';
  abort() {}
}
