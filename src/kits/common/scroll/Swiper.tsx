import {
  Children,
  type ReactNode,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import {
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Pressable,
  ScrollView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { clamp } from '../clamp';

const AUTOPLAY_INTERVAL = 4000;
/** Dots are small; their neighbours are close. */
const DOT_REACH = { top: 12, right: 3, bottom: 12, left: 3 };

export interface SwiperProps {
  /** One page each. */
  children?: ReactNode;
  /** The page to begin with. */
  index?: number;
  /** Called with the page that comes into view. */
  onIndexChanged?: (index: number) => void;
  /** Whether the pages advance by themselves. */
  autoplay?: boolean;
  /** Whether the first page follows the last. */
  loop?: boolean;
  height?: number;
  showsPagination?: boolean;
  /** Draws something else than dots. */
  renderPagination?: (index: number, total: number) => ReactNode;
  dotColor?: string;
  activeDotColor?: string;
  paginationStyle?: StyleProp<ViewStyle>;
}

/** What leads from one end of a loop to the other is seen only on the way. */
const copy = { 'aria-hidden': true, inert: true };

/** Pages that are swiped sideways. */
export function Swiper({
  children,
  index = 0,
  onIndexChanged,
  autoplay = false,
  loop = false,
  height,
  showsPagination = true,
  renderPagination,
  dotColor = '#CDD0D1',
  activeDotColor = '#0194f3',
  paginationStyle,
}: SwiperProps) {
  const pages = Children.toArray(children);
  const total = pages.length;
  const last = total - 1;
  const isLoop = loop && total > 1;

  const scroller = useRef<ScrollView>(null);
  const [{ width, firstPage }, setFrame] = useState({ width: 0, firstPage: index });
  const [isTouched, setIsTouched] = useState(false);
  const [shownPage, setPage] = useState(index);
  const page = clamp(shownPage, 0, Math.max(last, 0));

  /** A page past either end of a loop is a copy of the one at the other end. */
  const offsetOf = (wanted: number) => (isLoop ? wanted + 1 : wanted) * width;
  const scrollToPage = (wanted: number, animated: boolean) =>
    scroller.current?.scrollTo({ x: offsetOf(wanted), animated });

  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { x } = nativeEvent.contentOffset;
    const nearest = Math.round((x - offsetOf(0)) / width);
    const next = isLoop ? (nearest + total) % total : clamp(nearest, 0, last);
    if (next !== page) {
      setPage(next);
      onIndexChanged?.(next);
    }
    const hasArrived = Math.abs(x - offsetOf(nearest)) < 1;
    if (hasArrived && next !== nearest) scrollToPage(next, false);
  };

  const stayOnPage = useEffectEvent(() => scrollToPage(page, false));
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs when the pages have another width
  useLayoutEffect(() => stayOnPage(), [width]);

  const advance = useEffectEvent(() => scrollToPage(page + 1, true));
  const isAdvancing = autoplay && !isTouched && (isLoop || page < last);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each page has its full time
  useEffect(() => {
    if (!isAdvancing) return;
    // A browser may leave out a scroll while its page is hidden.
    const timer = setInterval(advance, AUTOPLAY_INTERVAL);
    return () => clearInterval(timer);
  }, [isAdvancing, page]);

  const measure = ({ nativeEvent }: LayoutChangeEvent) => {
    const next = nativeEvent.layout.width;
    setFrame((frame) => (frame.width === next ? frame : { width: next, firstPage: page }));
  };

  const pageStyle = { width, height };
  return (
    <View onLayout={measure} style={{ height }}>
      {width === 0 ? (
        pages[page]
      ) : (
        <ScrollView
          ref={scroller}
          horizontal
          pagingEnabled
          showsHorizontalScrollIndicator={false}
          scrollEventThrottle={16}
          contentOffset={{ x: offsetOf(firstPage), y: 0 }}
          onScroll={follow}
          onTouchStart={() => setIsTouched(true)}
          onTouchEnd={() => setIsTouched(false)}
          onTouchCancel={() => setIsTouched(false)}
        >
          {isLoop && (
            <View key="before" {...copy} style={pageStyle}>
              {pages[last]}
            </View>
          )}
          {pages.map((content, place) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a page is its place in the row
            <View key={place} style={pageStyle}>
              {content}
            </View>
          ))}
          {isLoop && (
            <View key="after" {...copy} style={pageStyle}>
              {pages[0]}
            </View>
          )}
        </ScrollView>
      )}
      {showsPagination &&
        (renderPagination?.(page, total) ?? (
          <View accessibilityRole="tablist" style={[styles.dots, paginationStyle]}>
            {pages.map((_, place) => (
              <Pressable
                // biome-ignore lint/suspicious/noArrayIndexKey: a page is its place in the row
                key={place}
                accessibilityRole="tab"
                accessibilityLabel={`${place + 1} / ${total}`}
                accessibilityState={{ selected: place === page }}
                hitSlop={DOT_REACH}
                onPress={() => scrollToPage(place, true)}
                style={[
                  styles.dot,
                  { backgroundColor: place === page ? activeDotColor : dotColor },
                ]}
              />
            ))}
          </View>
        ))}
    </View>
  );
}

const styles = StyleSheet.create({
  dots: {
    position: 'absolute',
    right: 0,
    bottom: 25,
    left: 0,
    flexDirection: 'row',
    justifyContent: 'center',
  },
  dot: { width: 8, height: 8, margin: 3, borderRadius: 4 },
});
