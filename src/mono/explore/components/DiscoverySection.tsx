import { FlatList, StyleSheet, View } from 'react-native';
import { ChevronRightIcon } from '@/kits/common/pictures/ChevronRightIcon';
import { containedRow } from '@/kits/common/scroll/containedRow';
import { ZNKButton, ZNKImage, ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { deepLinkOpener } from '@/platform/deepLinkOpener';
import { useOpeningPress } from '@/platform/taps/useOpeningPress';
import { createContentEntry } from '../createContentEntry';
import type { DiscoverySectionInfo, ExploreFeedItem } from '../exploreItems';
import { DiscoveryCard } from './DiscoveryCard';
import { ExploreCardFrame } from './ExploreCardFrame';

interface DiscoverySectionProps {
  section: DiscoverySectionInfo;
  /** What the section belongs to. */
  look: keyof typeof looks;
  /** Told before the section opens. */
  onOpenSection: () => void;
  /** Told before one of its posts opens, with the post as the tracking wants it. */
  onOpenContent: (content: Record<string, unknown>[]) => void;
}

/** A topic and a row of its posts. The owner leaves the room above it. */
export function DiscoverySection({
  section: { type, title, subtitle, icon, deeplink, highlightedItems },
  look,
  onOpenSection,
  onOpenContent,
}: DiscoverySectionProps) {
  const { hasType, hasFrames, button } = looks[look];
  const openSection = useOpeningPress(() => {
    onOpenSection();
    // The links of sections have a query already.
    if (deeplink) deepLinkOpener.openURL(`${deeplink}&funnelSource=HashtagDiscoveryPage`);
  });
  const openContent = useOpeningPress((item: ExploreFeedItem) => {
    onOpenContent([createContentEntry(item)]);
    deepLinkOpener.openURL(item.deeplink);
  });

  return (
    <View>
      <View style={styles.header}>
        <View style={[styles.half, styles.topic]}>
          <View style={styles.iconBox}>
            <ZNKImage source={{ uri: icon }} style={styles.icon} />
          </View>
          <View style={styles.titles}>
            {hasType && (
              <ZNKText variant="ui-tiny" numberOfLines={1} style={styles.type}>
                {type}
              </ZNKText>
            )}
            <ZNKText variant="ui-small" ink="white" numberOfLines={1} style={styles.title}>
              {title}
            </ZNKText>
          </View>
        </View>
        <View style={[styles.half, styles.end]}>
          <ZNKButton
            {...button}
            size="small"
            text={subtitle}
            IconEnd={Arrow}
            onPress={openSection}
          />
        </View>
      </View>
      <FlatList
        horizontal
        nestedScrollEnabled
        removeClippedSubviews
        scrollEventThrottle={16}
        showsHorizontalScrollIndicator={false}
        data={highlightedItems}
        keyExtractor={({ id }, index) => `${id}-${index}`}
        renderItem={({ item }) => {
          const card = <DiscoveryCard item={item} onPress={() => openContent(item)} />;
          if (!hasFrames) return card;
          return (
            <ExploreCardFrame colors={item.outline?.colors} featuredInfo={item.featuredInfo}>
              {card}
            </ExploreCardFrame>
          );
        }}
        style={[styles.row, containedRow]}
        contentContainerStyle={styles.cards}
      />
    </View>
  );
}

const { color, spacing, typography } = appResources;

const Arrow = () => (
  <View style={styles.arrow}>
    <ChevronRightIcon width={16} height={16} accentColor={color.uiLightPrimary} />
  </View>
);

const looks = {
  hashtag: { hasType: true, hasFrames: true, button: { variant: 'outline-white' } },
  place: {
    hasType: false,
    hasFrames: false,
    button: { variant: 'primary', style: { backgroundColor: color.uiDarkNeutral } },
  },
};

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', marginHorizontal: spacing.m },
  half: { flex: 1 },
  topic: { flexDirection: 'row', alignItems: 'center' },
  iconBox: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: color.uiDarkStain,
  },
  icon: { width: 20, height: 20 },
  titles: { flexShrink: 1, marginHorizontal: spacing.s },
  type: { color: color.uiLightSecondary },
  title: typography.weightMedium,
  end: { alignItems: 'flex-end' },
  arrow: { width: 16 },
  row: { marginTop: spacing.xs },
  cards: { paddingHorizontal: spacing.m, gap: 16 },
});
