import { sample } from '@host/sample';
import type {
  MerchandisingPage,
  MerchandisingPageRequest,
} from '@/merchandising/feed/merchandisingRequests';
import { saleSections } from '../../../../../merchandising/sections';

interface PageContent {
  data: MerchandisingPageRequest;
  answer: MerchandisingPage;
}

export default sample<PageContent>(({ data: { pageName }, customer }) => {
  if (customer === 'unknown-page') return {};
  const sections = customer === 'no-offers' ? [] : saleSections();
  // Above the lists of explore there is room for a banner.
  if (pageName?.startsWith('explore-')) sections.splice(1);
  return { sections, endOfCollections: true, requestId: `sale-${Date.now()}` };
});
