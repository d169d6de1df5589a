import { sample } from '@host/sample';
import type { RiplayLink } from '@/insurance/add-ons/consent/useSummaryOfTerms';

/** The insurer makes the document while its customer waits. */
export default sample<{ data: RiplayLink; answer: RiplayLink }>(({ data: { riplayUrl = '' } }) => ({
  riplayUrl: riplayUrl.replace('?', '.pdf?'),
}));
