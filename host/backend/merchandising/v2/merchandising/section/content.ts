/*
 * Answers with one page of the further items of a section, after the filter of the request.
 */
import { pageOf, sample } from '@host/sample';
import type {
  MerchandisingItems,
  MerchandisingItemsRequest,
} from '@/merchandising/feed/merchandisingRequests';
import { furtherItems } from '../../../../../merchandising/sections';

interface SectionContent {
  data: MerchandisingItemsRequest;
  answer: MerchandisingItems;
}

const PAGE_SIZE = 4;

export default sample<SectionContent>(({ data: { sectionId, sectionFilter, pagination } }) => {
  const all = furtherItems(String(sectionId), sectionFilter);
  const items = pageOf(all, pagination.page, pagination.itemsPerPage ?? PAGE_SIZE);
  // Compares the last item by identity, so pageOf must hand on the same objects and not copies.
  // When the section has no items, both sides are undefined and the end is reported.
  return { items, endOfItems: items.at(-1) === all.at(-1) };
});
