import type { Endpoint, Sample, SampleRequest } from '@host/sample';

/** Reads one of the files in the folder that is named as the sample is. It may depend on the request too. */
export function readAnswer<Asked extends Endpoint, Memory extends object>(
  request: SampleRequest<Asked, Memory>,
  name: string,
) {
  const found: unknown = request.read(name);
  const answer = typeof found === 'function' ? (found as Sample<Asked, Memory>)(request) : found;
  return answer as Asked['answer'] | undefined;
}
