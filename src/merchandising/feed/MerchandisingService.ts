/*
 * Sends requests to the merchandising domain with a version header that wins over the same name
 * from callers.
 */
import { AppServiceBase } from '@/shared/services/AppServiceBase';

const API_VERSION = '2.0.0';

export class MerchandisingService extends AppServiceBase {
  getDomainName() {
    return 'merchandising';
  }

  getHeader(headers: Record<string, string> = {}) {
    return { ...super.getHeader(headers), 'mch-api-version': API_VERSION };
  }
}
