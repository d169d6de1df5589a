import type { Refusal, Sample, SampleRequest, UploadedFile } from './sample';

/** A request as it was sent. */
interface BackendRequest {
  /** The service's name and the path: /cx/th-th/v2/helpCenter/getProductV2. */
  address: string;
  /** A text or a form. */
  body?: unknown;
  /** What a request without a body carries in its header instead. */
  record?: string;
  /** Whose life the backend tells of. */
  customer?: string;
}

interface BackendAnswer {
  status: number;
  /** JSON. */
  body: string;
}

/**
 * Gives the content of a file in host/backend: a sample's function or a constant answer. The file is named without
 * its ending; there is nothing to give when it doesn't exist.
 */
export type ReadSample = (file: string) => unknown;

/** The locale is a part of a production address, but the sample answers serve every locale. */
const localeInPath = /^(\/[^/]+)\/[a-z]{2}-([a-z]{2})(?=\/)/;

const answerFor = (status: number, answer: unknown): BackendAnswer => ({
  status,
  body: JSON.stringify(answer),
});

/** Answers the requests of one page from the samples, and remembers what was asked for as long as it lives. */
export function createSampleBackend(readSample: ReadSample) {
  const timesAsked = new Map<string, number>();
  const memory = {};

  return ({ address, body, record, customer = '' }: BackendRequest): BackendAnswer => {
    const path = address.replace(localeInPath, '$1');
    const times = timesAsked.get(path) ?? 0;
    timesAsked.set(path, times + 1);

    const found = findSample(readSample, path, customer);
    let answer = found?.sample;
    if (found && typeof answer === 'function') {
      const request: SampleRequest = {
        ...readContent({ body, record }),
        customer,
        country: address.match(localeInPath)?.[2].toUpperCase() ?? 'ID',
        rest: found.rest,
        times,
        memory,
        read: (name) => readSample(`${found.file}/${name}`),
      };
      answer = (answer as Sample)(request);
    }
    if (answer === undefined) {
      const message = `There is no sample answer for this request: host/backend${path}.json or .ts`;
      return answerFor(404, { message });
    }
    if (typeof answer === 'number') return answerFor(answer, {});
    if (isRefusal(answer)) return answerFor(answer.refusedWith, answer.body);
    return answerFor(200, answer);
  };
}

const isRefusal = (answer: unknown): answer is Refusal =>
  typeof answer === 'object' && answer !== null && 'refusedWith' in answer;

/** A customer's own answer comes before the one that everybody gets, and an exact one before `any`. */
function findSample(readSample: ReadSample, path: string, customer: string) {
  const folders = customer ? [`/customers/${customer}`, ''] : [''];
  for (const folder of folders) {
    const exact = readSample(folder + path);
    if (exact !== undefined) return { sample: exact, file: folder + path, rest: '' };
    for (let end = path.lastIndexOf('/'); end > 0; end = path.lastIndexOf('/', end - 1)) {
      const file = `${folder}${path.slice(0, end)}/any`;
      const sample = readSample(file);
      if (sample !== undefined) return { sample, file, rest: path.slice(end + 1) };
    }
  }
  return undefined;
}

/** What a request's text, form or header says. An upload has its record in the field "main-request". */
export function readContent({
  body,
  record = '',
}: Pick<BackendRequest, 'body' | 'record'>): Pick<SampleRequest, 'data' | 'files'> {
  const text = body || decodeURIComponent(record) || '{}';
  if (typeof text === 'string') return { data: JSON.parse(text).data ?? {}, files: [] };
  const data: Record<string, unknown> = {};
  const files: UploadedFile[] = [];
  for (const [field, value] of fieldsOf(text as FormData)) {
    if (field === 'main-request') Object.assign(data, JSON.parse(value as string).data);
    else if (typeof value === 'string') data[field] = value;
    else files.push({ field, name: value.name, type: value.type });
  }
  return { data, files };
}

/** The form data of phones can't be iterated, but lists its parts. */
function fieldsOf(form: FormData | { _parts: [string, string | File][] }) {
  return '_parts' in form ? form._parts : form.entries();
}
