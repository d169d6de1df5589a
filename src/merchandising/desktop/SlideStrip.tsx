import { Children, type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { ActivityIndicator, Animated, Easing, StyleSheet, View } from 'react-native';
import { hasNativeDriver } from '@/kits/common/motion/hasNativeDriver';
import { ChevronLeftIcon } from '@/kits/common/pictures/ChevronLeftIcon';
import { ChevronRightIcon } from '@/kits/common/pictures/ChevronRightIcon';
import { unreachable } from '@/kits/common/unreachable';
import { R, useTheme, ZNKButton } from '@/kits/znk';
import { withVisibilityContainerMonitor } from '@/platform/visibility/VisibilityContainer';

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
}: SlideStripProps) {
  const slides = Children.toArray(children);
  const visible = Math.max(1, Math.floor(visibleItems) || 1);
  const last = Math.max(0, (total ?? slides.length) - visible);
  const slideWidth = 100 / visible;

  const [position, setPosition] = useState(0);
  const [shift] = useState(() => new Animated.Value(0));
  const goTo = (next: number) => {
    if (next < 0 || next > last) return;
    setPosition(next);
    Animated.timing(shift, {
      toValue: next,
      duration: R.animation.timing.normal,
      easing: Easing.out(Easing.ease),
      useNativeDriver: hasNativeDriver(),
    }).start();
  };

  const tellEnd = useEffectEvent(() => {
    if (position >= last && !isLoadingNextItems) onEndReached?.();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: told once at each position.
  useEffect(() => tellEnd(), [position]);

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
                {...(!isInView && unreachable)}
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
        <Arrow Icon={ChevronLeftIcon} label="Previous" onPress={() => goTo(position - 1)} side="left" />
      )}
      {last > 0 && (keepsArrows || position < last) && (
        <Arrow Icon={ChevronRightIcon} label="Next" onPress={() => goTo(position + 1)} side="right" />
      )}
      {isLoadingNextItems && position >= last && (
        <ActivityIndicator size="large" style={styles.loading} />
      )}
    </View>
  );
}
