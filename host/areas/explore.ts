/*
 * Describes explore to the page: openings for the feed, its card, the first steps and the
 * hashtags, a row of pages reached by links, and the remote settings that these read. Parts that
 * the application shows on its own screens get a function in `screens`, by the name of their root.
 * Settings refer to each other by name: one with a `group` or `entryPoints` lists others that hold
 * the details, and `tabs` writes such a family in one go.
 */
import { showFeed } from '../page/screens/showFeed';
import { showFeedCard } from '../page/screens/showFeedCard';
import { showFirstSteps } from '../page/screens/showFirstSteps';
import type { Area } from './Area';

/**
 * The product becomes the file name: `iconOf('hotel')` gives `/host/pictures/products/hotel.svg`.
 * A new name needs a picture in that folder.
 */
const iconOf = (product: string) => `/host/pictures/products/${product}.svg`;

/** A remote setting that is on. */
const on = (properties?: Record<string, unknown>) => ({ enabled: true, properties });

/** The tabs of a page: each type with its text. */
const tabs = (page: string, labels: Record<string, string>) => {
  // Makes one setting for each tab, named after the page and the type: `For You` of `explore-tab`
  // becomes `explore-tab-for-you`. The page in front keeps the `Top` tabs of four pages apart.
  // Types that differ only in case would get the same name, and the later one would win. `as
  // const` keeps each pair a tuple, so that its name is typed as a string below.
  const entries = Object.entries(labels).map(
    ([type, label]) =>
      [`${page}-${type.toLowerCase().replaceAll(' ', '-')}`, on({ type, label })] as const,
  );
  // The setting of the page lists the names of its tabs, and the tabs follow beside it in the same
  // object. For `hashtag-lp-tab` the group is `hashtag-lp-tab-top`, then `hashtag-lp-tab-recent`.
  // The group keeps the order in which the labels were written, so reordering the labels reorders
  // the group. Spreading the result into `features` adds the page and its tabs together, which
  // keeps the group from naming a tab that doesn't exist.
  return { [page]: on({ group: entries.map(([name]) => name) }), ...Object.fromEntries(entries) };
};

/** The pages of explore that links open: title, path, customer. */
const pages: [title: string, path: string, customer?: string][] = [
  ['Hashtags of the day', 'discovery'],
  ['A hashtag', 'tags?topic=bali'],
  ['A hashtag without posts', 'tags?topic=quiet-corners'],
  ['A free word', 'tags?keyword=market'],
  ['Interests', 'preference'],
  ['No interests yet', 'preference', 'new-explorer'],
  ['People to follow', 'following'],
  ['Stories', 'stories/feed/explore-feed'],
  ['A country', 'geo/country/392'],
  ['A region', 'geo/region/10030'],
  ['A region without posts, flights and a map', 'geo/region/20417'],
  ['A temple', 'geo/landmark/12'],
  ['A market that closes after midnight', 'geo/landmark/71'],
];

/** The feed of pictures and stories that the application shows on its own screens. */
export const explore: Area = {
  customers: { 'new-explorer': 'Follows nobody yet, and has no interests in explore' },
  openings: {
    Explore: [
      { title: 'Feed', root: 'ZNKExploreFeedListContainer' },
      {
        title: 'Feed, from a link to a topic',
        root: 'ZNKExploreFeedListContainer',
        props: { entryPoint: 'quorvanta://explore?tab=for_you&filter=food&funnel_source=home' },
      },
      {
        title: 'Feed, for somebody who isn’t logged in',
        root: 'ZNKExploreFeedListContainer',
        props: { isLoggedIn: false },
      },
      {
        title: 'Feed, following nobody yet',
        root: 'ZNKExploreFeedListContainer',
        props: { entryPoint: 'quorvanta://explore?tab=following' },
        customer: 'new-explorer',
      },
      { title: 'Card of the feed', root: 'ZNKExploreFeedMasonryItem' },
      {
        title: 'First steps',
        root: 'ZNKExploreFeedOnboarding',
        props: { isLoggedIn: true },
        customer: 'new-explorer',
      },
      { title: 'Hashtags', root: 'ZNKHashtagDiscovery', props: { isLoggedIn: true } },
      {
        title: 'Hashtags, for somebody who isn’t logged in',
        root: 'ZNKHashtagDiscovery',
        props: { isLoggedIn: false },
      },
      ...pages.map(([title, path, customer]) => ({
        title,
        root: 'USER',
        deepLink: `quorvanta://explore/${path}`,
        customer,
      })),
    ],
  },
  screens: {
    ZNKExploreFeedListContainer: showFeed,
    ZNKExploreFeedMasonryItem: showFeedCard,
    ZNKExploreFeedOnboarding: showFirstSteps,
  },
  features: {
    ...tabs('explore-tab', {
      'For You': 'For You',
      Trending: 'Trending',
      Following: 'Following',
      Live: 'Live',
    }),
    ...tabs('hashtag-lp-tab', { Top: 'Top', Recent: 'Recent' }),
    ...tabs('geo-lp-country-tab', { Discover: 'Discover', Top: 'Top', Recent: 'Recent' }),
    ...tabs('geo-lp-region-tab', { Discover: 'Discover', Top: 'Top', Recent: 'Recent' }),
    ...tabs('geo-lp-landmark-tab', { Discover: 'Discover', Top: 'Top', Recent: 'Recent' }),
    'explore-manage-interest-button': on({
      label: 'Your Interests',
      deeplink: 'quorvanta://explore/preference',
      image: iconOf('account'),
    }),
    'explore-trends-now-button': on({
      label: 'Trends Now',
      deeplink: 'quorvanta://explore/discovery',
      image: iconOf('experience'),
    }),
    'explore-feed-autoplay': on({ group: ['explore-feed-autoplay-in-turn'] }),
    'explore-feed-autoplay-in-turn': on({ duration: '5000' }),
    'explore-feed-coachmark-watch': on(),
    'explore-feed-coachmark-manage-interest': on(),
    'explore-feed-coachmark-follow': on(),
    'explore-feed-coachmark-add-interest': on(),
    'hashtag-lp-myinterest-button': on(),
    'explore-submission-button': on({
      entryPoints: ['explore-submit-photo', 'explore-submit-review'],
    }),
    'explore-submit-photo': on({
      type: 'PHOTO',
      label: 'Photos and videos',
      image: iconOf('gift-voucher'),
      deeplink: 'quorvanta://user/post/new',
    }),
    'explore-submit-review': on({
      type: 'REVIEW',
      label: 'Review of a hotel',
      image: iconOf('hotel'),
      deeplink: 'quorvanta://hotel/review',
    }),
  },
  // Needs nothing from the host. The call has no effect of its own, but its argument matters: the
  // announcement reads `isFollowingChanged` from it to choose between two sentences.
  modules: () => ({ QVNExploreNotifier: { notifyFollowingChanged() {} } }),
  announcements: {
    'QVNExploreNotifier.notifyFollowingChanged': (change) =>
      (change as { isFollowingChanged: boolean }).isFollowingChanged
        ? 'The app loads the posts of those who are followed now'
        : 'The app hears that nobody else is followed',
  },
};
