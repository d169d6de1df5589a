/*
 * Lists the policies that can be claimed on, renaming their fields for the claim pages. A policy
 * without a productType counts as '' and drops out, as do types not in claimable. The
 * 'not-insured' customer gets an empty list.
 */
import { sample } from '@host/sample';
import type { ClaimablePolicyList } from '@/insurance/claim/read/claimRecords';
import { listPolicies } from '../../policies';

const claimable = ['FLIGHT', 'HOTEL'];

export default sample<{ answer: ClaimablePolicyList }>(({ customer }) => ({
  policies:
    customer === 'not-insured'
      ? []
      : listPolicies()
          .filter(({ productType = '' }) => claimable.includes(productType))
          .map(({ policyId, insuranceBookingItemId, title, productIconUrl, subTitle }) => ({
            policyId: String(policyId),
            insuranceBookingItemId,
            productName: title,
            productIcon: productIconUrl,
            description: subTitle,
          })),
}));
