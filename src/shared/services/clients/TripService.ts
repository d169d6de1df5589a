import { backendHosts } from '@/platform/requests/backendHosts';
import { AppServiceBase } from '../AppServiceBase';
import { serviceAddress } from '../serviceAddress';

export class TripService extends AppServiceBase {
  getDomainName() {
    return 'trip';
  }

  getProductionUrl() {
    return serviceAddress(backendHosts.trip.production);
  }
}
