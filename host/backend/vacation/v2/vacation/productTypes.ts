/*
 * Answers with the kinds of product that can be looked for around a landmark.
 */
import { sample } from '@host/sample';
import type { NearbyCentre, NearbyProductType } from '@/vacation/map/nearbyRequests';

interface GetProductTypes {
  data: NearbyCentre;
  answer: { productTypes: NearbyProductType[] };
}

/**
 * Hotels have to stay first, because the shortened list is cut by position. SPA has no rows in
 * nearby.ts, so it finds nothing there.
 */
const productTypes = [
  { id: 'HOTEL', name: 'Hotels' },
  { id: 'EXPERIENCE', name: 'Things to do' },
  { id: 'LANDMARK', name: 'Sights' },
  { id: 'SPA', name: 'Spas' },
];

/** Around the textile museum only hotels are known. */
export default sample<GetProductTypes>(({ data }) => ({
  productTypes: `${data.landmarkId}` === '211' ? productTypes.slice(0, 1) : productTypes,
}));
