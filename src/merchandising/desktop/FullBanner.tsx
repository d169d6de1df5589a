import { useRef, useState } from 'react';
import { Animated, Pressable, StyleSheet, View, type ViewStyle } from 'react-native';
import { inertWhile } from '@/kits/common/inert';
import { useAnimatedTowards } from '@/kits/common/press/useAnimatedTowards';
import { appResources } from '@/kits/znk/theme/appResources';
import { TrackedAnchor } from '@/platform/TrackedAnchor';
import { withVisibilityContainerMonitor } from '@/platform/visibility/VisibilityContainer';
import { VisibilityMonitor } from '@/platform/visibility/VisibilityMonitor';
import type { MerchandisingSectionItem } from '../MerchandisingSection';
import type { WidgetProps } from '../WidgetProps';
import { AspectRatioView, parseRatio } from '../widgets/AspectRatioView';
import { DescriptionObject } from '../widgets/DescriptionObject';
import { BORDER_RADIUS_ROUNDED } from '../widgets/itemLayers';
import { WidgetImage } from '../widgets/WidgetImage';
import { FullBannerContent } from './FullBannerContent';
import { withWidget } from './withWidget';

/** What is cut off can't be seen. */
const Window = withVisibilityContainerMonitor(View);

/** Pictures as wide as the page, one at a time. Dots lead from one to the other. */
function Banner({ items = [], style, onContentSeen, onContentClick, onNavigate }: WidgetProps) {
  const [page, setPage] = useState(0);
  const isSliding = useRef(false);
  const position = useAnimatedTowards(page, {
    duration: animation.timing.slow,
    onArrive() {
      isSliding.current = false;
    },
  });
  const goTo = (next: number) => {
    if (isSliding.current || next === page) return;
    isSliding.current = true;
    setPage(next);
  };
  const translateX = position.interpolate({ inputRange: [0, 1], outputRange: ['0%', '-100%'] });
  const ratio = parseRatio(style?.properties?.ratio) ? style?.properties?.ratio : '2:1';
  return (
    <Window style={styles.window}>
      <Animated.View style={[styles.pages, { transform: [{ translateX }] }]}>
        {items.map((item, place) => (
          <Animated.View
            key={item.id}
            {...inertWhile(place !== page)}
            style={[styles.page, { opacity: atPage(position, place, 1, 0.5) }]}
          >
            <BannerPage
              item={item}
              ratio={ratio}
              onContentSeen={onContentSeen}
              onContentClick={onContentClick}
              onNavigate={onNavigate}
            />
          </Animated.View>
        ))}
      </Animated.View>
      {items.length > 1 && (
        <View accessibilityRole="tablist" style={styles.indicatorBar}>
          {items.map((item, place) => (
            <Pressable
              key={item.id}
              accessibilityRole="tab"
              accessibilityLabel={`${place + 1} / ${items.length}`}
              accessibilityState={{ selected: place === page }}
              onPress={() => goTo(place)}
              style={styles.dotArea}
            >
              <Animated.View
                style={[
                  styles.dot,
                  {
                    opacity: atPage(position, place, 1, 0.7),
                    backgroundColor: atPage(
                      position,
                      place,
                      color.uiBluePrimary,
                      color.uiDarkPrimary,
                    ),
                  },
                ]}
              />
            </Pressable>
          ))}
        </View>
      )}
    </Window>
  );
}

export const FullBanner = withWidget(Object.assign(Banner, { displayName: 'FullBanner' }));

/** One value while a page is in view, another one from the pages beside it on. */
const atPage = <Value extends number | string>(
  position: Animated.Value,
  page: number,
  here: Value,
  elsewhere: Value,
) =>
  position.interpolate({
    inputRange: [page - 1, page, page + 1],
    outputRange: [elsewhere, here, elsewhere] as number[],
    extrapolate: 'clamp',
  });

interface BannerPageProps
  extends Pick<WidgetProps, 'onContentSeen' | 'onContentClick' | 'onNavigate'> {
  item: MerchandisingSectionItem;
  ratio?: string;
}

function BannerPage({ item, ratio, onContentSeen, onContentClick, onNavigate }: BannerPageProps) {
  const { attributes = {}, style: { properties = {} } = {}, link, linkType } = item;
  const { textAlignment, verticalAlignment = 'BOTTOM' } = properties;
  return (
    <TrackedAnchor
      // With a call to action that alone is the link.
      href={attributes.ctaText ? undefined : link}
      linkType={linkType}
      onClick={() => onContentClick?.(item)}
      onNavigate={onNavigate}
    >
      <VisibilityMonitor
        onVisibilityChange={(isVisible) => isVisible && onContentSeen?.(item)}
        style={styles.picture}
      >
        <AspectRatioView ratio={ratio}>
          <WidgetImage src={attributes.backgroundImage} objectFit="cover" />
          <View
            style={[
              styles.content,
              places[verticalAlignment] ?? places.BOTTOM,
              { alignItems: textAlignment === 'CENTER' ? 'center' : 'flex-start' },
            ]}
          >
            {attributes.descriptionObject ? (
              <DescriptionObject
                attributes={attributes.descriptionObject}
                style={properties.descriptionObjectStyle}
                mode="INSIDE"
                textHorizontalAlignment={textAlignment}
                fallbackTextVariant={descriptionVariants}
              />
            ) : (
              <FullBannerContent
                item={item}
                onContentClick={onContentClick}
                onNavigate={onNavigate}
              />
            )}
          </View>
        </AspectRatioView>
      </VisibilityMonitor>
    </TrackedAnchor>
  );
}

const { animation, border, color, spacing } = appResources;

const descriptionVariants = {
  titleTextVariant: 'title-1',
  lineTextVariant: 'ui-baseline',
} as const;

const places: Record<string, ViewStyle> = {
  TOP: { top: spacing.xl },
  MIDDLE: { top: 0, bottom: 0, justifyContent: 'center' },
  BOTTOM: { bottom: spacing.xl },
};

const styles = StyleSheet.create({
  window: { overflow: 'hidden', borderRadius: border.radius.default },
  pages: { flexDirection: 'row' },
  page: { flexShrink: 0, width: '100%' },
  picture: { overflow: 'hidden', borderRadius: border.radius.default },
  content: { position: 'absolute', left: 0, right: 0, paddingHorizontal: spacing.xl },
  indicatorBar: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    flexDirection: 'row',
    justifyContent: 'center',
    opacity: 0.7,
  },
  /** A dot alone is hard to hit. */
  dotArea: { paddingVertical: spacing.s, paddingHorizontal: spacing.xxs },
  dot: {
    width: spacing.xs,
    height: spacing.xs,
    borderRadius: BORDER_RADIUS_ROUNDED,
  },
});
