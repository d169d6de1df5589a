import type { Area } from './Area';

/** The feed of pictures and stories that the application shows on its own screens. */
export const explore: Area = {
  openings: {
    Explore: [
      { title: 'Feed', root: 'ZNKExploreFeedListContainer', isToCome: true },
      { title: 'Card of the feed', root: 'ZNKExploreFeedMasonryItem', isToCome: true },
      { title: 'First steps', root: 'ZNKExploreFeedOnboarding', isToCome: true },
      { title: 'Hashtags', root: 'ZNKHashtagDiscovery', isToCome: true },
    ],
  },
};
