/*
 * Answers with the resources of one type. Phone numbers are built from callCenters on each
 * request; any other type is read by its name, and one for which nothing is read gets an empty
 * list.
 */
import { sample } from '@host/sample';
import type { SortableResource } from '@/cx/shared/helpCenterResourceActions';
import { callCenters, flagOf, keywordOf } from '../../../callCenters';

interface ResourceList {
  data: { type: string };
  answer: { results?: SortableResource[] };
}

const phoneNumbers = () =>
  callCenters.map((center) => ({
    displayName: center.phoneNumber,
    iconUrl: flagOf(center.country),
    keyword: keywordOf(center),
    description: center.name,
    metadata: {},
  }));

export default sample<ResourceList>(({ data, read }) =>
  data.type === 'quorvanta_phone_number'
    ? { results: phoneNumbers() }
    : (read(data.type) ?? { results: [] }),
);
