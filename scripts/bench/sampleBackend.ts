import { type BackendHost, backendHosts } from '@/platform/requests/backendHosts';

interface SampleFiles {
  (file: string): unknown;
  keys(): string[];
}

const files = (
  require as unknown as { context(folder: string, deep: boolean, files: RegExp): SampleFiles }
).context('../../host/backend', true, /^\.\/(?!customers).*\.json$/);
const answers = new Map(files.keys().map((file) => [file, JSON.stringify(files(file))]));

/** Answers every request at once, so that only the screens take time. */
export class SampleRequest {
  status = 0;
  statusText = '';
  responseText = '';
  onloadend = () => {};
  private file = '';

  open(_method: string, address: string) {
    const { hostname, pathname } = new URL(address);
    const service = Object.entries<BackendHost>(backendHosts).find(
      ([, { production, staging }]) => hostname === production || hostname === staging,
    )?.[0];
    this.file = `./${service}${pathname.replace(/^\/[a-z]{2}-[a-z]{2}(?=\/)/, '')}.json`;
  }

  send(content: string) {
    const sample = answers.get(this.file);
    const { $by, ...byValue } = JSON.parse(sample ?? '{}');
    this.responseText = $by
      ? JSON.stringify(byValue[JSON.parse(content).data[$by]])
      : (sample ?? '');
    this.status = this.responseText ? 200 : 404;
    queueMicrotask(() => this.onloadend());
  }

  setRequestHeader() {}
  getAllResponseHeaders = () => '';
  abort() {}
}
