import { backendHosts } from '@/platform/requests/backendHosts';
import { AppServiceBase } from '../AppServiceBase';
import { serviceAddress } from '../serviceAddress';

export class BookmarkService extends AppServiceBase {
  getProductionUrl() {
    return serviceAddress(backendHosts.bookmark.production);
  }

  getStagingUrl() {
    return serviceAddress(backendHosts.bookmark.staging);
  }
}
