import { useState } from 'react';
import type { SumInsuredGroup } from './curatedPlans';

const NO_GROUPS: SumInsuredGroup[] = [];

/** The group that the backend wants to see first or, where it marks none that has plans, the first that has any. */
export function findFirstGroup(groups: readonly SumInsuredGroup[]): SumInsuredGroup | undefined {
  const offered = groups.filter(({ insurancePlans }) => insurancePlans?.length);
  return offered.find(({ defaultValues }) => defaultValues) ?? offered[0];
}

/** The group whose plans are shown, until `choose` is given another one. Without any plans there is none. */
export function useSumInsured(groups = NO_GROUPS) {
  const [chosenKey, choose] = useState<string>();
  const chosen = chosenKey ? groups.find(({ key }) => key === chosenKey) : undefined;
  return { group: chosen ?? findFirstGroup(groups), choose };
}
