import { AppServiceBase } from '../AppServiceBase';

export class TripService extends AppServiceBase {
  getDomainName() {
    return 'trip';
  }
}
