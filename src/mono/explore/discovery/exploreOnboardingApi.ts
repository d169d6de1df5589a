import { contentService } from '@/shared/services/clients/contentService';
import type { TopicFilter } from '../exploreItems';
import { exploreRequest } from '../exploreRequest';

export type Topic = Pick<TopicFilter, 'label' | 'value'>;

export interface TopicGroup {
  label?: string;
  topics?: Topic[];
}

export interface ExploreOnboardingData {
  /** The traveller has chosen already. */
  onboarded?: boolean;
  coverImageUrl?: string;
  topicGroups?: TopicGroup[];
}

export const fetchExploreOnboarding =
  exploreRequest<ExploreOnboardingData>('/v2/explore/onboarding');

interface OnboardingUpdate {
  /** In the order in which they were chosen. */
  topics: Topic[];
  metadata: { funnel_source?: string };
}

interface UpdateAnswer {
  status?: string;
}

/** Makes topics the traveller's interests. Unlike the other requests of explore it fails when the backend does. */
export async function updateExploreOnboarding({ topics, ...rest }: OnboardingUpdate) {
  const { data } = await contentService.fetch<UpdateAnswer | undefined>(
    'POST',
    '/v2/explore/onboarding/update',
    { ...rest, topics: topics.map(({ value }) => value) },
  );
  if (data?.status === 'ERROR') throw new Error('The interests were refused');
  return data;
}
