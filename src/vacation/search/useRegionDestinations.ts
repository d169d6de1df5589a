import { useQuery } from '@tanstack/react-query';
import { useInitialProperties } from '@/platform/InitialPropertiesProvider';
import { NoContentError } from '@/shared/queries/noContent';
import type { ServiceError } from '@/shared/services/ServiceError';
import { type DestinationSection, fetchRegionDestinations } from './destinationRequests';

async function fetchSections(): Promise<DestinationSection[]> {
  const { sectionList = [] } = await fetchRegionDestinations();
  if (sectionList.length === 0) throw new NoContentError();
  return sectionList;
}

/** All places that can be chosen, by the regions of the world. Each root asks for them once. */
export function useRegionDestinations() {
  const { rootTag } = useInitialProperties<{ rootTag: number }>();
  return useQuery<DestinationSection[], ServiceError>({
    queryKey: [rootTag, 'vacation/destinations'],
    queryFn: fetchSections,
    staleTime: Number.POSITIVE_INFINITY,
    gcTime: Number.POSITIVE_INFINITY,
  });
}
