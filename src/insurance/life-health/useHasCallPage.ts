import { FC_MV_NEW_TELEMARKETING_PAGE } from '@/insurance/shared/insuranceFeatureKeys';
import { useFeatureFlag } from '@/shared/featureControl/useFeatureFlag';

/** Whether calls are asked for on a page of their own, and not in the forms. Unknown until that is read. */
export function useHasCallPage(): boolean | undefined {
  const feature = useFeatureFlag(FC_MV_NEW_TELEMARKETING_PAGE);
  return feature?.enabled && feature.properties?.['show-page'] === 'true';
}
