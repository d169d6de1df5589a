import { useInsuranceRequest } from '@/insurance/shared/insuranceRequest';
import { useQuery } from '@/insurance/shared/useQuery';
import type { ServiceError } from '@/shared/services/ServiceError';
import { getEstimatedPrice, type Vehicle } from './autoFormActions';

/**
 * What the vehicle is worth, asked for as soon as everything is known, the start of its policy too, and again when
 * any of it changes.
 */
export function useVehicleEstimate(
  { startDate, ...vehicle }: Vehicle & { startDate?: Date },
  /** Called when the backend has no price for the vehicle, rather than none at the moment. */
  onRefused: () => void,
) {
  const estimate = useInsuranceRequest(getEstimatedPrice);
  const isComplete = [...Object.values(vehicle), startDate].every((part) => part !== undefined);
  return useQuery(
    ['getEstimatedPrice', { vehicle, startDate: startDate?.getTime() }] as const,
    (request) => estimate(request.vehicle),
    {
      enabled: isComplete,
      onError: ({ response }: ServiceError) => {
        if (response && response.status < 500) onRefused();
      },
    },
  );
}
