import { Children, type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { ActivityIndicator, Animated, Easing, StyleSheet, View } from 'react-native';
import { clamp } from '@/kits/common/clamp';
import { inertWhile } from '@/kits/common/inert';
import { ChevronLeftIcon } from '@/kits/common/pictures/ChevronLeftIcon';
import { ChevronRightIcon } from '@/kits/common/pictures/ChevronRightIcon';
import { useAnimatedTowards } from '@/kits/common/press/useAnimatedTowards';
import { ZNKButton } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { noteChangeUnderFinger } from '@/platform/taps/secondTap';
import { withVisibilityContainerMonitor } from '@/platform/visibility/VisibilityContainer';

const { animation, border, spacing } = appResources;

const slowingDown = { duration: animation.timing.normal, easing: Easing.out(Easing.ease) };

interface SlideStripProps {
  /** One slide each. */
  children?: ReactNode;
  /** How many slides show at a time; only the whole part counts. */
  visibleItems: number;
  /** How many slides the strip runs over, where that isn't the number of its children. */
  total?: number;
  /** Whether both arrows stay where there is nothing further to go to. */
  keepsArrows?: boolean;
  /** The last slide has come into view. */
  onEndReached?: () => void;
  /** Shows in place of the arrow to what is still loading. */
  isLoadingNextItems?: boolean;
  /** Lies over the first slide for as long as the strip stands at its beginning. */
  indentPicture?: ReactNode;
  /** How far the arrows reach over the edges of the strip. */
  arrowOutset?: number;
  /** Where the arrows stand, if not in the middle. */
  arrowTop?: number;
}

/** What is cut off can't be seen. */
const Window = withVisibilityContainerMonitor(View);

/**
 * A row of slides on a web page, which two arrows move by one slide. Give it the chosen filter as `key`, and it begins
 * anew with each:
 *
 *     <SlideStrip key={activeFilter} visibleItems={3}>{activeItems.map((item) => <Card key={item.id} … />)}</SlideStrip>
 */
export function SlideStrip({
  children,
  visibleItems,
  total,
  keepsArrows = false,
  onEndReached,
  isLoadingNextItems = false,
  indentPicture,
  arrowOutset = spacing.xs,
  arrowTop,
}: SlideStripProps) {
  const slides = Children.toArray(children);
  const visible = Math.max(1, Math.floor(visibleItems) || 1);
  const count = total ?? slides.length;
  const last = Math.max(0, count - visible);
  const slideWidth = 100 / visible;

  const [position, setPosition] = useState(0);
  const shift = useAnimatedTowards(position, slowingDown);
  const goTo = (next: number) => {
    const reached = clamp(next, 0, last);
    // The arrow gives way to the slide below it.
    if (!keepsArrows && (reached === 0 || reached === last)) noteChangeUnderFinger();
    setPosition(reached);
  };

  const tellEnd = useEffectEvent(() => {
    if (position >= last && !isLoadingNextItems) onEndReached?.();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: told once at each position, and again when what has come doesn't fill the strip.
  useEffect(() => tellEnd(), [position, count]);

  return (
    <View style={styles.strip}>
      <Window style={styles.window}>
        <Animated.View
          style={[
            styles.slides,
            {
              transform: [
                {
                  translateX: shift.interpolate({
                    inputRange: [0, 1],
                    outputRange: ['0%', `${-slideWidth}%`],
                  }),
                },
              ],
            },
          ]}
        >
          {slides.map((slide, place) => {
            const isInView = place >= position && place < position + visible;
            return (
              <View
                // biome-ignore lint/suspicious/noArrayIndexKey: the slides have keys of their own.
                key={place}
                {...inertWhile(!isInView)}
                style={[styles.slide, { width: `${slideWidth}%` }]}
              >
                {slide}
              </View>
            );
          })}
        </Animated.View>
        {indentPicture && (
          <IndentPicture width={slideWidth} isShown={position === 0}>
            {indentPicture}
          </IndentPicture>
        )}
      </Window>
      {last > 0 && (keepsArrows || position > 0) && (
        <View style={[styles.arrow, { left: -arrowOutset, top: arrowTop }]}>
          <ZNKButton.Icon
            {...arrowLook}
            Icon={PreviousIcon}
            label={getText('general_button_previous')}
            hitSlop={{ top: spacing.m, bottom: spacing.m, left: spacing.m }}
            onPress={() => goTo(position - 1)}
          />
        </View>
      )}
      {last > 0 && (keepsArrows || position < last) && (
        <View style={[styles.arrow, { right: -arrowOutset, top: arrowTop }]}>
          <ZNKButton.Icon
            {...arrowLook}
            Icon={NextIcon}
            label={getText('general_button_next')}
            hitSlop={{ top: spacing.m, bottom: spacing.m, right: spacing.m }}
            onPress={() => goTo(position + 1)}
          />
        </View>
      )}
      {isLoadingNextItems && position >= last && (
        <View style={[styles.arrow, styles.loading]}>
          <ActivityIndicator size="large" />
        </View>
      )}
    </View>
  );
}

interface IndentPictureProps {
  /** In per cent of the strip. */
  width: number;
  isShown: boolean;
  children: ReactNode;
}

function IndentPicture({ width, isShown, children }: IndentPictureProps) {
  const opacity = useAnimatedTowards(isShown ? 1 : 0, { duration: animation.timing.instant });
  return (
    <Animated.View
      {...inertWhile(!isShown)}
      style={[styles.indentPicture, { width: `${width}%`, opacity }]}
    >
      {children}
    </Animated.View>
  );
}

const PreviousIcon = () => (
  <View style={[styles.reach, styles.reachLeft]}>
    <ChevronLeftIcon {...chevron} />
  </View>
);
const NextIcon = () => (
  <View style={[styles.reach, styles.reachRight]}>
    <ChevronRightIcon {...chevron} />
  </View>
);

const chevron = { width: 16, height: 16, accentColor: appResources.color.uiBluePrimary };
const arrowLook = {
  variant: 'circular-primary',
  style: { backgroundColor: appResources.color.uiLightPrimary, paddingHorizontal: spacing.xs },
};

const styles = StyleSheet.create({
  strip: { width: '100%', justifyContent: 'center' },
  window: { width: '100%', overflow: 'hidden' },
  slides: { flexDirection: 'row', width: '100%' },
  slide: { flexShrink: 0 },
  arrow: { position: 'absolute' },
  /** Browsers know no `hitSlop`: what takes the click reaches over the button without moving the icon. */
  reach: { marginVertical: -spacing.m, paddingVertical: spacing.m },
  reachLeft: { marginLeft: -spacing.m, paddingLeft: spacing.m },
  reachRight: { marginRight: -spacing.m, paddingRight: spacing.m },
  loading: { right: -spacing.l },
  indentPicture: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 0,
    overflow: 'hidden',
    borderRadius: border.radius.default,
  },
});
