import { useQuery } from '@tanstack/react-query';
import { useCallback, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { demandContent } from '@/shared/queries/noContent';
import { ExploreEmptyState } from '../components/ExploreEmptyState';
import { ExploreFeedLoadingView } from '../components/ExploreFeedLoadingView';
import { HashtagErrorView } from '../components/HashtagErrorView';
import {
  fetchCustomizePreferenceList,
  type InterestItem,
  type InterestListResponse,
} from '../exploreDiscoveryApi';
import { usePagedFeed } from '../usePagedFeed';
import { BackToTopList } from './BackToTopList';
import { ExploreOnboardingPicker } from './ExploreOnboardingPicker';
import { fetchExploreOnboarding } from './exploreOnboardingApi';
import { HashtagPreferenceItem } from './HashtagPreferenceItem';

/** A place in the list before this one says that there was no full page yet. */
const FULL_PAGE = 20;

const hasNextPage = (cursor: string | null | undefined) =>
  Boolean(cursor) && !(Number(cursor) < FULL_PAGE);

/** What the traveller follows in explore. Whoever follows nothing yet may choose. */
export function HashtagCustomizePreferencePage() {
  const feed = usePagedFeed<InterestListResponse, InterestItem>({
    queryKey: ['explore-interests'],
    fetchPage: ({ cursor }) => fetchCustomizePreferenceList({ cursor }),
    // A row is known by its id, and a topic stands there once.
    getItems: ({ interestItems }) =>
      interestItems?.map((item) => ({ ...item, id: item.id ?? item.topicId })),
  });
  const { list, listByPage, cursor, isLoading, isFailedFetchFeeds, pageData, refetch } = feed;
  const isEmpty = listByPage.length > 0 && listByPage[0].items.length === 0;
  const { data: onboarding, isLoading: isAskingTopics } = useQuery({
    queryKey: ['explore-onboarding'],
    queryFn: async () => demandContent(await fetchExploreOnboarding()),
    enabled: isEmpty,
    staleTime: Number.POSITIVE_INFINITY,
    gcTime: 0,
    retry: false,
  });

  /** By the row's own id, which changes when the list is loaded anew. */
  const [removed, setRemoved] = useState<Record<string, boolean>>({});
  const changeInterest = useCallback(
    ({ uniqueId = '' }: InterestItem, isAdded: boolean) =>
      setRemoved((others) => ({ ...others, [uniqueId]: !isAdded })),
    [],
  );

  if ((isLoading && !cursor) || isAskingTopics) return <ExploreFeedLoadingView />;
  if (isFailedFetchFeeds) return <HashtagErrorView onPress={refetch} />;
  if (isEmpty && onboarding?.topicGroups?.length) {
    return (
      <ExploreOnboardingPicker
        data={onboarding.topicGroups}
        headerImageUrl={onboarding.coverImageUrl}
        showSkipButton={false}
        funnelSource="ONBOARDING_EMPTY_STATE_PREFERENCE_PAGE"
        onFiltersUpdated={refetch}
      />
    );
  }
  if (isEmpty) {
    return (
      <View style={styles.page}>
        <ExploreEmptyState
          title={getText('hashtag_preference_page_empty_state_title')}
          subtitle={getText('hashtag_preference_page_empty_state_subtitle')}
        />
      </View>
    );
  }

  const pageDescription = pageData?.pageDescription;
  return (
    <BackToTopList
      data={list}
      extraData={removed}
      keyExtractor={({ uniqueId = '' }) => uniqueId}
      renderItem={({ item }) => (
        <HashtagPreferenceItem
          item={item}
          isAdded={!removed[item.uniqueId ?? '']}
          onChange={changeInterest}
        />
      )}
      onEndReached={hasNextPage(cursor) ? feed.fetchNextPage : undefined}
      onRefresh={refetch}
      ListHeaderComponent={
        pageDescription ? (
          <View style={styles.header}>
            <ZNKText variant="ui-tiny" ink="white">
              {pageDescription}
            </ZNKText>
          </View>
        ) : null
      }
      ListFooterComponent={
        <View style={styles.footer}>
          {isLoading && <ActivityIndicator size="small" color={color.uiLightSecondary} />}
        </View>
      }
    />
  );
}

const { color, spacing } = appResources;
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.uiDarkPrimary },
  header: {
    marginBottom: spacing.xs,
    paddingHorizontal: spacing.m,
    paddingVertical: spacing.s,
    backgroundColor: color.uiDarkStain,
  },
  footer: { minHeight: spacing.xxl, justifyContent: 'center' },
});
