/*
 * Answers what the first visit to explore shows: a cover, two groups of topics to choose from, and
 * whether the customer has interests already. That last part is not stored but worked out from the
 * interests on each request.
 */
import { sample } from '@host/sample';
import { type Interests, readInterests } from '../../exploreInterests';
import { hashtags } from '../../exploreTopics';

interface Onboarding {
  data: object;
  answer: {
    onboarded: boolean;
    coverImageUrl: string;
    topicGroups: { label: string; topics: { value: string; label: string }[] }[];
  };
}

/**
 * The groups are cut by position: the first six hashtags go under likes, the next four under
 * places, and later ones are not offered. Reordering the hashtags would move topics between the
 * groups.
 */
const topics = hashtags.map(({ id, title }) => ({ value: id, label: title.slice(1) }));

export default sample<Onboarding, Interests>(({ customer, memory }) => ({
  onboarded: readInterests(memory, customer).length > 0,
  coverImageUrl: '/host/pictures/terraces.jpg',
  topicGroups: [
    { label: 'What you like', topics: topics.slice(0, 6) },
    { label: 'Where you go', topics: topics.slice(6, 10) },
  ],
}));
