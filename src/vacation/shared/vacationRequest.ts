import { demandContent } from '@/shared/queries/noContent';
import { AppServiceBase } from '@/shared/services/AppServiceBase';
import { vacationService } from '@/shared/services/clients/vacationService';

class WeatherService extends AppServiceBase {
  getDomainName() {
    return 'weather';
  }
}

const weatherService = new WeatherService('weatherService');

/** A request whose answer has content, or else counts as failed. */
const requestTo =
  (service: AppServiceBase) =>
  <Body, Answer>(path: string) =>
  async (body: Body): Promise<NonNullable<Answer>> =>
    demandContent((await service.fetch<Answer>('POST', path, body as object | undefined)).data);

/**
 * Describes a request to the backend: the function of a query, or what a press calls.
 *
 *     const fetchMorePlaces = vacationRequest<Filter, MorePlaces>('/v2/vacation/landmark/morePlaces');
 *     const query = useQuery({ queryKey: ['morePlaces', filter], queryFn: () => fetchMorePlaces(filter) });
 */
export const vacationRequest = requestTo(vacationService);

/** The same for forecasts and climates. */
export const weatherRequest = requestTo(weatherService);
