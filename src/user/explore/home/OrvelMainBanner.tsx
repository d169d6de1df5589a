import { StyleSheet, View } from 'react-native';
import { GradientFill } from '@/kits/common/GradientFill';
import { ZNKCarousel, ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { isiOS } from '@/platform/operatingSystem';
import { CdnImage } from '@/shared/images/CdnImage';
import type { OrvelArticleSummary } from '@/user/explore/article/articleFeed';
import type { TrackEvent } from './components/trackEvent';

/** Milliseconds for which an article stays. */
const INTERVAL = 10_000;

interface OrvelMainBannerProps {
  data: OrvelArticleSummary[];
  onPress: (url: string) => void;
  onTrack: TrackEvent;
}

/** The articles that editors put first, one after another. */
export function OrvelMainBanner({ data, onPress, onTrack }: OrvelMainBannerProps) {
  const readable = data.filter(({ url }) => url);
  if (readable.length === 0) return null;

  const reportTouch = () =>
    onTrack({
      eventName: 'EXPLORE_SWIPE_CONTENT',
      eventItem: 'SWIPE_HIGHLIGHTED_ARTICLE',
      // Whichever article is in view: the place is that at which the banner begins.
      paginationPage: 1,
    });

  return (
    <View onTouchStart={isiOS() ? undefined : reportTouch} onTouchEnd={reportTouch}>
      <ZNKCarousel
        data={readable}
        height={BANNER_HEIGHT}
        autoplay
        interval={INTERVAL}
        loop
        renderItem={({ url, image, title }) => (
          <ZNKTouchableWrapper onPress={() => onPress(url)}>
            <View style={styles.card}>
              <CdnImage source={{ uri: image }} resizeMode="cover" style={styles.image} />
              <GradientFill towards="bottom" stops={shade} />
              <ZNKText variant="title-2" ink="white" numberOfLines={2}>
                {title}
              </ZNKText>
            </View>
          </ZNKTouchableWrapper>
        )}
      />
    </View>
  );
}

const BANNER_HEIGHT = 214;
const { border, color, spacing } = appResources;

const shade = [
  { at: 0, color: color.uiDarkPrimary, opacity: 0.2 },
  { at: 1, color: color.uiDarkPrimary, opacity: 0.75 },
];

const styles = StyleSheet.create({
  card: {
    height: 164,
    justifyContent: 'flex-end',
    marginTop: spacing.m,
    marginHorizontal: spacing.m,
    padding: spacing.m,
    borderRadius: border.radius.default,
    backgroundColor: color.uiLightNeutral,
    overflow: 'hidden',
  },
  image: StyleSheet.absoluteFill,
});
