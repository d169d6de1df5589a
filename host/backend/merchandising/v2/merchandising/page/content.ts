/*
 * Chooses the sections of a merchandising page by its storefront: help for cx, live sections for
 * livestream, and those of the sale for the others. Only the help sections are cut into pages, six
 * at a time unless the request says otherwise.
 */
import { pageOf, sample } from '@host/sample';
import type {
  MerchandisingPage,
  MerchandisingPageRequest,
} from '@/merchandising/feed/merchandisingRequests';
import { helpSections } from '../../../../../merchandising/helpSections';
import { liveSections } from '../../../../../merchandising/liveSections';
import { saleSections } from '../../../../../merchandising/sections';

interface PageContent {
  data: MerchandisingPageRequest;
  answer: MerchandisingPage;
}

export default sample<PageContent>(({ data: { storefront, pageName, pagination }, customer }) => {
  const requestId = `sale-${Date.now()}`;
  if (storefront === 'cx') {
    const { page = 1, sectionsPerPage = 6 } = pagination;
    const sections = pageOf(helpSections(pageName), page, sectionsPerPage);
    return { sections, endOfCollections: true, requestId };
  }
  // Stands after the help storefront, so this customer still gets help there. Elsewhere the answer
  // has no sections at all.
  if (customer === 'unknown-page') return {};
  if (storefront === 'livestream') {
    return { sections: liveSections(), endOfCollections: true, requestId };
  }
  // splice below shortens this array in place to its first section, so saleSections has to build a
  // new one for each call. On the empty array it does nothing.
  const sections = customer === 'no-offers' ? [] : saleSections();
  // Above the lists of explore there is room for a banner.
  if (pageName?.startsWith('explore-')) sections.splice(1);
  return { sections, endOfCollections: true, requestId };
});
