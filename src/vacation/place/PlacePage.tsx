import {
  type ReactNode,
  type RefObject,
  useEffect,
  useEffectEvent,
  useMemo,
  useRef,
  useState,
} from 'react';
import { Animated, type ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import type { ScrollEvent } from '@/kits/common/scroll/useScrollRest';
import { appResources } from '@/kits/znk/theme/appResources';
import { HeaderStrip, useHeaderHeight } from '@/shared/navigation/headers/HeaderStrip';
import type { CompatNavigation } from '@/shared/navigation/types';
import { getBouncyHeaderTransformValue } from '@/vacation/shared/getBouncyHeaderTransformValue';
import { useCollapsingHeader } from '@/vacation/shared/useCollapsingHeader';
import type { VacationMediaItem } from '@/vacation/shared/VacationMediaCarousel';
import { VacationScrollToTopButton } from '@/vacation/shared/VacationScrollToTopButton';
import { VacationTrackingHandler } from '@/vacation/shared/VacationTrackingHandler';
import {
  type CommonTrackingParams,
  vacationEventClickBackButton,
  vacationEventEndOfPage,
  vacationEventVisit,
} from '@/vacation/shared/vacationTrackingEvents';
import { PlaceMedia, type PlaceMediaProps } from './PlaceMedia';

const { trackEvent } = VacationTrackingHandler;

/** So near its end, a page counts as read. */
const END_MARGIN = 50;

interface PlacePageProps extends Omit<PlaceMediaProps, 'images' | 'height'> {
  navigation: CompatNavigation;
  /** The place's name, for the header. */
  title?: string;
  assetUrls?: VacationMediaItem[];
  /** What the page says of itself in its events. */
  trackingParams: CommonTrackingParams;
  children: (scrollView: RefObject<ScrollView | null>) => ReactNode;
}

/**
 * The page of a city or a sight, drawn once its answer is there: pictures that give way to the content, below a
 * header whose ground fades in.
 */
export function PlacePage({
  navigation,
  title,
  assetUrls = [],
  trackingParams,
  children,
  ...media
}: PlacePageProps) {
  const scrollView = useRef<ScrollView>(null);
  const [isScrolled, setIsScrolled] = useState(false);
  const isRead = useRef(false);
  const { width } = useWindowDimensions();
  const mediaHeight = (width * 2) / 3;
  const headerHeight = useHeaderHeight();

  const follow = ({ nativeEvent }: ScrollEvent) => {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    setIsScrolled(contentOffset.y > 0);
    const seen = contentOffset.y + layoutMeasurement.height;
    if (isRead.current || seen < contentSize.height - END_MARGIN) return;
    isRead.current = true;
    trackEvent(vacationEventEndOfPage(trackingParams));
  };
  const { scrollY, handleOnScroll, opacity } = useCollapsingHeader(0.95 * width, follow);

  const begin = useEffectEvent(() => {
    navigation.setParams({
      onBack: () => trackEvent(vacationEventClickBackButton(trackingParams)),
    });
    trackEvent(vacationEventVisit(trackingParams));
  });
  useEffect(() => begin(), []);

  // What was kept of the place is shown first, and may be in the language of an earlier visit.
  const showTitle = useEffectEvent((title: string) => navigation.setParams({ title }));
  useEffect(() => {
    if (title) showTitle(title);
  }, [title]);

  // Whether the page is scrolled changes nothing in it.
  const content = useMemo(() => children(scrollView), [children]);
  const hasPictures = assetUrls.length > 0;
  return (
    <View style={styles.page}>
      <Animated.ScrollView
        ref={scrollView}
        onScroll={handleOnScroll}
        scrollEventThrottle={16}
        contentContainerStyle={styles.scrolled}
      >
        {hasPictures ? (
          <Animated.View style={{ transform: getBouncyHeaderTransformValue(scrollY, mediaHeight) }}>
            <PlaceMedia
              {...media}
              images={assetUrls}
              height={mediaHeight}
              trackingParams={trackingParams}
            />
          </Animated.View>
        ) : (
          <View style={{ height: headerHeight + OVERLAP }} />
        )}
        <View style={styles.content}>{content}</View>
      </Animated.ScrollView>
      <HeaderStrip opacity={hasPictures ? opacity : undefined} />
      {isScrolled && (
        <VacationScrollToTopButton
          onPress={() => scrollView.current?.scrollTo({ y: 0, animated: true })}
        />
      )}
    </View>
  );
}

const { border, color, spacing } = appResources;

/** Of the content over the pictures. */
const OVERLAP = spacing.xs;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.uiLightPrimary },
  /** What the page ends with can be pressed beside the button that leads to the top. */
  scrolled: { paddingBottom: 48 + spacing.xl },
  content: {
    marginTop: -OVERLAP,
    borderTopLeftRadius: border.radius.default,
    borderTopRightRadius: border.radius.default,
    overflow: 'hidden',
    backgroundColor: color.uiLightPrimary,
  },
});
