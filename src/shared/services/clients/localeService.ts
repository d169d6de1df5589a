import { backendHosts } from '@/platform/requests/backendHosts';
import { AppServiceBase } from '../AppServiceBase';
import { serviceAddress } from '../serviceAddress';

/** Public holidays, which are the same in staging as in production. */
class LocaleService extends AppServiceBase {
  getBaseUrl() {
    return serviceAddress(backendHosts.locale.production);
  }
}

export const localeService = new LocaleService('localeService');
