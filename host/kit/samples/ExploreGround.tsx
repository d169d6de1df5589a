/*
 * Mounts the explore screens on a phone-sized stage, with a store and a query client of their own.
 * A value in the browser's local storage picks one of three scenes: the topic-filtered feed, a
 * hashtag page with collapsing tabs, or a scroll of separate views. The data comes through the
 * feature's own hooks and fetch functions, so the scenes go through loading, failure and paging as
 * the responses arrive. The store and client live at module level, which lets cached data outlast
 * a switch or remount of a scene.
 */
import { useState } from 'react';
import type { TopicFilter } from '@/mono/explore/exploreItems';
import { QueryClientProvider } from '@tanstack/react-query';
import { ScrollView, View } from 'react-native';
import { ExploreEmptyState } from '@/mono/explore/components/ExploreEmptyState';
import { ExploreFeedLoadingView } from '@/mono/explore/components/ExploreFeedLoadingView';
import { ExploreLoginPrompt } from '@/mono/explore/components/ExploreLoginPrompt';
import { ExploreTutorText } from '@/mono/explore/components/ExploreTutorText';
import { TwoColumnMasonryList } from '@/mono/explore/components/TwoColumnMasonryList';
import { Provider } from 'react-redux';
import { ZNKContainer } from '@/kits/znk';
import { CollapsingPage } from '@/mono/explore/components/CollapsingPage';
import { CollapsingSceneView } from '@/mono/explore/components/CollapsingSceneView';
import { DiscoverySection } from '@/mono/explore/components/DiscoverySection';
import { ExploreFeedList } from '@/mono/explore/components/ExploreFeedList';
import { ExploreHeader } from '@/mono/explore/components/ExploreHeader';
import { ExploreShareButton } from '@/mono/explore/components/ExploreShareButton';
import { HashtagErrorView } from '@/mono/explore/components/HashtagErrorView';
import { HashtagFeedList } from '@/mono/explore/components/HashtagFeedList';
import { fetchHashtagTopContent, fetchHashtagRecentContent } from '@/mono/explore/exploreDiscoveryApi';
import { fetchExploreFeedItemApi } from '@/mono/explore/exploreFeedApi';
import { EXPLORE_FEED_PERSIST_STATE, exploreFeedReducer } from '@/mono/explore/exploreFeedReducer';
import { useHashtagDiscoveryFeed } from '@/mono/explore/useDiscoveryFeeds';
import { useExploreFeed } from '@/mono/explore/useExploreFeed';
import { useFeatureTabs } from '@/mono/explore/useFeatureTabs';
import { usePagedFeed } from '@/mono/explore/usePagedFeed';
import { createQueryClient } from '@/shared/queries/queryClient';
import { createAppStore } from '@/shared/store/createAppStore';
import { SmartKeyTexts } from '@/shared/text/SmartKeyTexts';

/**
 * The reducer is registered and persisted under the same key; the two must stay equal, or the
 * feed's state would not be the one that is persisted.
 */
const store = createAppStore({ reducers: { [EXPLORE_FEED_PERSIST_STATE]: exploreFeedReducer }, persistReducerKeys: [EXPLORE_FEED_PERSIST_STATE] });
const client = createQueryClient();

/**
 * The interests chip comes first with position -1 and has a deeplink; the topics after it take
 * their index as position, from 0 for beaches to 4 for cities.
 */
const chips: TopicFilter[] = [{ value: 'i', label: 'Your Interests', deeplink: 'quorvanta://explore/preference', image: '/host/pictures/products/account.svg', position: -1 }, ...['beaches', 'food', 'temples', 'mountains', 'cities'].map((value, position) => ({ value, label: value, position }))];
function Feed() {
  // Holds no topic or one, and feeds both the request and the highlighted chip.
  const [topics, setTopics] = useState<TopicFilter[]>([]);
  const feed = useExploreFeed({ topics, fetchFeed: fetchExploreFeedItemApi, itemKey: 'feedItems', cacheName: 'forYouCache' });
  // Selection is exclusive and compares by value: with beaches chosen, pressing food gives [food],
  // and pressing food again gives an empty list.
  return <ExploreFeedList feed={feed} isLoggedIn rootTag={1} filters={chips} selectedFilters={topics} toggleSelectedFilter={(t) => setTopics((o) => o[0]?.value === t.value ? [] : [t])} />;
}
const query = { topic: 'bali' };
function Scene({ recent }: { recent?: boolean }) {
  // The flag is part of the query key, so the two scenes mounted side by side don't share one
  // cache entry.
  const feed = usePagedFeed({
    queryKey: ['x', recent],
    // Both fetchers take the same arguments, so the flag merely chooses the function. The query is
    // spread after the cursor and must not have a cursor of its own, or paging would stick to it.
    fetchPage: ({ cursor }) => (recent ? fetchHashtagRecentContent : fetchHashtagTopContent)({ cursor, ...query }),
    getItems: (a) => a.discoveryItems,
  });
  // The error view replaces the list just when a failure comes with no cursor; with a cursor set,
  // a failure leaves the list on screen. The check stands after the hook, so the order of hooks
  // stays the same.
  if (feed.isFailedFetchFeeds && !feed.cursor) return <CollapsingSceneView><HashtagErrorView onPress={feed.refetch} /></CollapsingSceneView>;
  return <HashtagFeedList feed={feed} isLoggedIn />;
}
function First() {
  const { list } = useHashtagDiscoveryFeed();
  // Until a first section exists, a blank block of 120 stands in, so the header above the tabs is
  // not without height.
  return list[0] ? <DiscoverySection section={list[0]} look="place" onOpenSection={() => {}} onOpenContent={() => {}} /> : <View style={{ height: 120 }} />;
}
/**
 * The two scenes are matched to the tabs by the page, which gets them as children next to the tab
 * list.
 */
function Tag() {
  const { tabs } = useFeatureTabs('hashtag-lp-tab');
  return (
    <>
      <ExploreHeader title="#bali" subtitle="Updated 3 March 2027" onBack={() => {}}><ExploreShareButton title="x" deepLink="quorvanta://explore/tags" onShare={() => {}} /></ExploreHeader>
      <CollapsingPage header={<First />} tabs={tabs} onBackToTop={() => {}} onTabPress={() => {}} onTabShown={() => {}}>
        <Scene /><Scene recent />
      </CollapsingPage>
    </>
  );
}

function Views() {
  // At most ten sections are drawn as discovery rows, while the masonry list below gets the whole
  // list. Titles serve as keys, so they need to be unique within it.
  const { list } = useHashtagDiscoveryFeed();
  return (
    <ScrollView style={{ backgroundColor: '#03121A' }}>
      <ExploreTutorText message="Tap this button to create a post & help other users find the best option for their needs." />
      <View style={{ height: 330 }}><ExploreFeedLoadingView /></View>
      <View style={{ height: 300 }}><ExploreEmptyState title="No Posts Yet" subtitle="Check back later, or try checking out our trending topics, hashtags, and locations." /></View>
      <ExploreLoginPrompt isLoggedIn={false} />
      {list.slice(0, 10).map((s) => <View key={s.title} style={{ marginTop: 24 }}><DiscoverySection section={s} look="hashtag" onOpenSection={() => {}} onOpenContent={() => {}} /></View>)}
      <View style={{ height: 500 }}><TwoColumnMasonryList data={list} isLoading renderItem={(s) => <View key={s.title} style={{ height: 80, marginBottom: 10, backgroundColor: 'teal' }} />} /></View>
    </ScrollView>
  );
}

export default function ExploreGround() {
  // Read again at each render, but a change in storage doesn't cause one. A missing or unknown
  // value falls through to the feed.
  const kind = window.localStorage.getItem('kind');
  // The width is capped at 390: a window of 360 gives 360, one of 1200 gives 390. The negative
  // margin lets the stage reach 16 beyond its container on both sides.
  return (
    <View style={{ height: 760, width: Math.min(390, window.innerWidth), marginHorizontal: -16 }}>
      <Provider store={store}><QueryClientProvider client={client}><SmartKeyTexts><ZNKContainer>
        {kind === 'tag' ? <Tag /> : kind === 'views' ? <Views /> : <Feed />}
      </ZNKContainer></SmartKeyTexts></QueryClientProvider></Provider>
    </View>
  );
}
