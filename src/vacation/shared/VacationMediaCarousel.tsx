import {
  type StyleProp,
  StyleSheet,
  type TextStyle,
  useWindowDimensions,
  View,
} from 'react-native';
import { PlayIcon } from '@/kits/common/pictures/PlayIcon';
import { Swiper, type SwiperProps } from '@/kits/common/scroll/Swiper';
import { ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { ImageWithFallback } from '@/shared/images/ImageWithFallback';
import { thumbnailOf } from '@/shared/images/thumbnailOf';
import { CAROUSEL_IMAGE, CAROUSEL_VIDEO } from './vacationConstants';

/** What a carousel of vacation shows; the backend may send other types, which have no page. */
export interface VacationMediaItem {
  assetType: typeof CAROUSEL_IMAGE | typeof CAROUSEL_VIDEO | (string & {});
  /** Of a picture its address, of a video its id on the video site. */
  url: string;
  caption?: string;
}

interface VacationMediaCarouselProps extends SwiperProps {
  data: readonly VacationMediaItem[];
  openVideoPlayer: (videoId: string) => void;
  /** Moves the captions away from what else lies over the pictures. */
  captionStyle?: StyleProp<TextStyle>;
}

/** Pictures and videos as wide as the screen. Whatever the swiper can do, it does here too. */
export function VacationMediaCarousel({
  data,
  height,
  openVideoPlayer,
  captionStyle,
  ...swiper
}: VacationMediaCarouselProps) {
  const { width } = useWindowDimensions();
  const size = { width, height: height ?? width * 0.75 };
  return (
    <Swiper
      activeDotColor={color.uiBluePrimary}
      dotColor={color.uiLightPrimary}
      height={size.height}
      reach={1}
      paginationStyle={styles.pagination}
      {...swiper}
    >
      {data.map((item, index) => {
        if (item.assetType === CAROUSEL_IMAGE) {
          // biome-ignore lint/suspicious/noArrayIndexKey: a picture may come twice
          return <Picture key={index} {...item} size={size} captionStyle={captionStyle} />;
        }
        if (item.assetType !== CAROUSEL_VIDEO) return null;
        return (
          <ZNKTouchableWrapper
            // biome-ignore lint/suspicious/noArrayIndexKey: a video may come twice
            key={index}
            isFeedbackEnabled={false}
            accessibilityLabel={getText('general_button_play_video')}
            onPress={() => openVideoPlayer(item.url)}
          >
            <View>
              <ImageWithFallback
                source={{ uri: thumbnailOf(item.url) }}
                resizeMode="cover"
                style={size}
              />
              <View style={styles.play}>
                <PlayIcon width={85} height={85} accentColor={color.uiLightNeutral} />
              </View>
            </View>
          </ZNKTouchableWrapper>
        );
      })}
    </Swiper>
  );
}

interface PictureProps extends VacationMediaItem, Pick<VacationMediaCarouselProps, 'captionStyle'> {
  size: { width: number; height: number };
}

const Picture = ({ url, caption, size, captionStyle }: PictureProps) => (
  <View style={size}>
    <ImageWithFallback
      source={{ uri: url }}
      accessibilityLabel={caption}
      resizeMode="cover"
      style={size}
    />
    {caption ? (
      <ZNKText variant="caption-tiny" numberOfLines={1} style={[styles.caption, captionStyle]}>
        {caption}
      </ZNKText>
    ) : null}
  </View>
);

const { color, spacing } = appResources;

const styles = StyleSheet.create({
  pagination: { marginBottom: -18 },
  play: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  caption: {
    position: 'absolute',
    right: spacing.m,
    bottom: spacing.l,
    left: spacing.m,
    color: color.uiLightPrimary,
  },
});
