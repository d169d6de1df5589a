import { AppServiceBase } from '../AppServiceBase';

class VacationService extends AppServiceBase {
  getDomainName() {
    return 'vacation';
  }
}

export const vacationService = new VacationService('vacationService');
