/*
 * Answers with the claims sent within a period, grouped by whether they are decided. A group
 * without claims is left out, so the 'not-insured' customer gets no groups at all.
 */
import { sample } from '@host/sample';
import type { ClaimHistory, ClaimHistoryPeriod } from '@/insurance/claim/read/claimRecords';
import { listClaims } from '../../../../claims';

interface FetchHistory {
  data: ClaimHistoryPeriod;
  answer: ClaimHistory;
}

/**
 * Padding makes text order equal date order: 2024, 3, 5 becomes '2024-03-05', which sorts before
 * '2024-11-01'. Unpadded, month 3 would sort after month 11.
 */
const toText = ({ year, month, day }: ClaimHistoryPeriod['startDate']) =>
  [year, month, day].map((part) => String(part).padStart(2, '0')).join('-');

const decided = ['approved', 'declined'];

export default sample<FetchHistory>(({ data: { startDate, endDate }, customer }) => {
  // Both ends of the period count.
  const claims = listClaims().filter(
    ({ sentOn }) =>
      customer !== 'not-insured' && sentOn >= toText(startDate) && sentOn <= toText(endDate),
  );
  // A claim without a status text counts as under way.
  const isDecided = ({ status }: (typeof claims)[number]) => decided.includes(status?.text ?? '');
  return {
    claimGroups: [
      { title: 'Under way', claims: claims.filter((claim) => !isDecided(claim)) },
      { title: 'Decided', claims: claims.filter(isDecided) },
    ].filter((group) => group.claims.length > 0),
  };
});
