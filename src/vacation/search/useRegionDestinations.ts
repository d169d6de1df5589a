import { useQuery } from '@tanstack/react-query';
import { NoContentError } from '@/shared/queries/noContent';
import type { ServiceError } from '@/shared/services/ServiceError';
import { type DestinationSection, fetchRegionDestinations } from './destinationRequests';

async function fetchSections(): Promise<DestinationSection[]> {
  const { sectionList = [] } = await fetchRegionDestinations();
  if (sectionList.length === 0) throw new NoContentError();
  return sectionList;
}

/** All places that can be chosen, by the regions of the world. They are asked for once. */
export const useRegionDestinations = () =>
  useQuery<DestinationSection[], ServiceError>({
    queryKey: ['vacation/destinations'],
    queryFn: fetchSections,
    staleTime: Number.POSITIVE_INFINITY,
    gcTime: Number.POSITIVE_INFINITY,
  });
