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

export default sample<PageContent>(({ customer }) => {
  if (customer === 'unknown-page') return {};
  const sections = customer === 'no-offers' ? [] : saleSections();
  return { sections, endOfCollections: true, requestId: `sale-${Date.now()}` };
});
