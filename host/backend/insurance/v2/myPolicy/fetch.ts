/*
 * Lists the customer's policies: none for `not-insured`, fifty for `fifty-policies`, else those of
 * `listPolicies`. The fifty are copies with policy ids from 8000 to 8049, while their other fields
 * repeat.
 */
import { sample } from '@host/sample';
import type { MyPolicies, MyPolicyEntry } from '@/insurance/my-insurance/policies/fetchMyPolicy';
import { listPolicies } from '../../policies';

/** One policy after the other, again and again. */
const repeatPolicies = (policies: MyPolicyEntry[]) =>
  Array.from({ length: 50 }, (_, index) => ({
    ...policies[index % policies.length],
    policyId: 8000 + index,
  }));

export default sample<{ answer: MyPolicies }>(({ customer }) => {
  if (customer === 'not-insured') return { myPolicyEntries: [] };
  const policies = listPolicies();
  return { myPolicyEntries: customer === 'fifty-policies' ? repeatPolicies(policies) : policies };
});
