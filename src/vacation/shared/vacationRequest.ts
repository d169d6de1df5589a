/*
 * Binds `requestTo` to two services, so that a caller gives only a path and gets back the function
 * that sends its request.
 */
import { AppServiceBase } from '@/shared/services/AppServiceBase';
import { vacationService } from '@/shared/services/clients/vacationService';
import { requestTo } from '@/shared/services/requestTo';

class WeatherService extends AppServiceBase {
  getDomainName() {
    return 'weather';
  }
}

export const vacationRequest = requestTo(vacationService);

/** For forecasts and climates. */
export const weatherRequest = requestTo(new WeatherService('weatherService'));
