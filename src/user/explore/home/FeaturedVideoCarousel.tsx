import { useRef } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { LogEventName } from '@/article-kit/explorePageTracking';
import { PlayIcon } from '@/kits/common/pictures/PlayIcon';
import { mouseDrag } from '@/kits/common/scroll/mouseDrag';
import { ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { ImageWithFallback } from '@/shared/images/ImageWithFallback';
import { ROUTE_VIDEO_PLAYER } from '@/shared/navigation/coreRouteNames';
import { useNavigationCompat } from '@/shared/navigation/navigationCompat';
import type { FeaturedVideo } from '@/user/explore/article/articleFeed';
import { OrvelSectionHeader } from './components/OrvelSectionHeader';
import { parseDate } from './components/parseDate';
import type { TrackEvent } from './components/trackEvent';

interface FeaturedVideoCarouselProps {
  data?: FeaturedVideo[];
  title?: string;
  onTrack: TrackEvent;
}

/** Films side by side, each of which opens the player. */
export function FeaturedVideoCarousel({ data, title, onTrack }: FeaturedVideoCarouselProps) {
  const navigation = useNavigationCompat();
  const isSwiped = useRef(false);
  const films = data?.filter(({ videoId }) => videoId) ?? [];
  if (films.length === 0) return null;

  const reportFirstSwipe = () => {
    if (isSwiped.current) return;
    isSwiped.current = true;
    onTrack({
      eventName: LogEventName.EXPLORE_SWIPE_CONTENT,
      eventItem: 'SWIPE_FEATURED_VIDEO',
    });
  };
  const play = (videoId: string) => {
    onTrack({
      eventName: LogEventName.EXPLORE_CLICK_CONTENT,
      eventItem: 'CLICK_FEATURED_VIDEO',
      videoId,
    });
    navigation.navigate({ routeName: ROUTE_VIDEO_PLAYER, params: { videoId } });
  };

  return (
    <View>
      <OrvelSectionHeader title={title} />
      <FlatList
        {...mouseDrag}
        horizontal
        keyboardShouldPersistTaps="handled"
        data={films}
        keyExtractor={({ videoId }) => videoId}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={reportFirstSwipe}
        contentContainerStyle={styles.strip}
        renderItem={({ item }) => (
          <ZNKTouchableWrapper onPress={() => play(item.videoId)}>
            <View style={styles.item}>
              <View>
                <ImageWithFallback
                  source={{ uri: item.thumbnailsUrl }}
                  resizeMode="cover"
                  style={styles.thumbnail}
                />
                <View style={styles.shade}>
                  <PlayIcon width={48} height={48} accentColor={color.uiLightPrimary} />
                </View>
              </View>
              <ZNKText variant="title-3" numberOfLines={2}>
                {item.title}
              </ZNKText>
              <ZNKText variant="ui-small" ink="secondary" numberOfLines={1}>
                {`${item.channelTitle ?? ''} · ${parseDate(item.publishedAt)}`}
              </ZNKText>
            </View>
          </ZNKTouchableWrapper>
        )}
      />
    </View>
  );
}

const { border, color, opacity, spacing } = appResources;
const { radius } = border;

const styles = StyleSheet.create({
  strip: { gap: 10, paddingHorizontal: spacing.m },
  item: { width: 300, gap: spacing.xxs },
  thumbnail: { width: 300, height: 170, borderRadius: radius.default },
  shade: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.default,
    backgroundColor: opacity.translucent(color.uiDarkPrimary),
  },
});
