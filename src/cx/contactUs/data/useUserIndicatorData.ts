import { useQuery } from '@tanstack/react-query';
import { PRIORITY_LABEL } from '@/cx/shared/cxConstants';
import {
  actionFetchUserIndicator,
  actionFetchUserIndicatorImageResource,
} from './contactUsActions';
import type { PriorityLabel } from './contactUsData';

/** The customer's priority tier and the address of its badge. */
export interface UserIndicator {
  priorityLabel: PriorityLabel;
  indicator?: string;
}

export const useUserIndicatorData = ({ enabled = false }: { enabled?: boolean }) =>
  useQuery({
    queryKey: ['userIndicator', String(enabled)],
    enabled,
    gcTime: 0,
    async queryFn(): Promise<UserIndicator> {
      const { data: tiers } = await actionFetchUserIndicator({});
      const { trialTier, trialProgram, user } = tiers?.indicator ?? {};
      const label = trialTier ? trialProgram?.tierTrialDestination : user?.tierLabel;
      const { data: images } = await actionFetchUserIndicatorImageResource();
      return {
        priorityLabel: label || PRIORITY_LABEL.NON_PRIORITY,
        indicator: label && images?.CC_PRIORITY_BADGE?.[label]?.link,
      };
    },
  });
