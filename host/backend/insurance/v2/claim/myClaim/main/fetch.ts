import { sample } from '@host/sample';
import type { MyClaims } from '@/insurance/my-insurance/claims/fetchMyClaim';
import { listClaims } from '../../../../claims';

/** Two are under way, and one was decided some days ago. */
export default sample<{ answer: MyClaims }>(({ customer }) => ({
  claims: customer === 'not-insured' ? [] : listClaims().slice(0, 3),
}));
