import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { MerchandisingFeed } from '@/merchandising/MerchandisingFeed';
import { generateUuid } from '@/platform/generateUuid';
import type { ExploreStoryFeedInfo } from './useExploreStoryFeed';

/** What stands above the stories: offers, and what the feed is called. */
export function ExploreStoryFeedHeader({ merchandising, title, subtitle }: ExploreStoryFeedInfo) {
  const [pageId] = useState(generateUuid);
  return (
    <View style={styles.header}>
      {merchandising && (
        <MerchandisingFeed
          pageId={pageId}
          pageName={merchandising.pagename}
          storefront={merchandising.storefront}
          sectionsPerPage={merchandising.sectionsPerPage}
          page={merchandising.page}
          skeletonCount={1}
        />
      )}
      {title ? (
        <ZNKText variant="title-1" accessibilityRole="header" style={styles.title}>
          {title}
        </ZNKText>
      ) : null}
      {subtitle ? (
        <ZNKText variant="ui-baseline" ink="secondary" style={styles.title}>
          {subtitle}
        </ZNKText>
      ) : null}
    </View>
  );
}

const { spacing } = appResources;
const styles = StyleSheet.create({
  header: { marginBottom: spacing.m },
  title: { marginHorizontal: spacing.m },
});
