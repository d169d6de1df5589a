import type { Option } from '@/insurance/add-ons/people/healthContact';
import { insuranceRequest, useInsuranceRequest } from '@/insurance/shared/insuranceRequest';
import { useQuery } from '@/insurance/shared/useQuery';

export type AreaType = 'PROVINCE' | 'CITY' | 'SUBDISTRICT';

export interface AreasRequest {
  type: AreaType;
  /** The area in which the others lie. */
  parentId?: string;
}

export interface Areas {
  addressOptions?: Option[] | null;
}

const fetchAddress = insuranceRequest<AreasRequest, Areas>('FETCH_ADDRESS', '/v2/addressDetail');

/** The provinces of the country, or the areas within one that is chosen. Each list is asked for once a page. */
export const useAreas = (type: AreaType, parentId?: string) =>
  useQuery(
    ['fetchAddress', { type, parentId }],
    useInsuranceRequest(fetchAddress),
    // Within the page the list of a place stays the same.
    { enabled: type === 'PROVINCE' || Boolean(parentId), staleTime: Number.POSITIVE_INFINITY },
  );
