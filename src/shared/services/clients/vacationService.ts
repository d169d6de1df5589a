import { backendHosts } from '@/platform/requests/backendHosts';
import { AppServiceBase } from '../AppServiceBase';
import { serviceAddress } from '../serviceAddress';

class VacationService extends AppServiceBase {
  getDomainName() {
    return 'vacation';
  }

  getProductionUrl() {
    return serviceAddress(backendHosts.vacation.production);
  }
}

export const vacationService = new VacationService('vacationService');
