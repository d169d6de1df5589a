import { backendHosts } from '@/platform/requests/backendHosts';
import { AppServiceBase } from '../AppServiceBase';
import { serviceAddress } from '../serviceAddress';

class ContentService extends AppServiceBase {
  getDomainName() {
    return 'content';
  }

  getProductionUrl() {
    return serviceAddress(backendHosts.content.production);
  }
}

export const contentService = new ContentService('contentService');
