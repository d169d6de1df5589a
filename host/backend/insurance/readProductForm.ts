import type { Endpoint, SampleRequest } from '@host/sample';
import { readAnswer } from './readAnswer';

interface FormEndpoint extends Endpoint {
  data: { productType?: string; productSubType?: string | null };
}

/** The form of a product lies in a file of its own, named by the sub-type where there is one. */
export function readProductForm<Asked extends FormEndpoint>(request: SampleRequest<Asked>) {
  const { productType = '', productSubType } = request.data;
  return readAnswer(request, productSubType || productType);
}
