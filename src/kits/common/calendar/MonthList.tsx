import {
  memo,
  type ReactElement,
  type Ref,
  useCallback,
  useEffect,
  useImperativeHandle,
  useLayoutEffect,
  useMemo,
  useRef,
  useState,
} from 'react';
import {
  Dimensions,
  FlatList,
  type FlatListProps,
  type LayoutChangeEvent,
  type ViewToken,
} from 'react-native';
import { isAndroid } from '@/platform/operatingSystem';
import { useLatest } from '@/platform/useLatest';
import { scrollAsDrawn } from '../scroll/scrollAsDrawn';
import { browserListProps, carryFocus } from './browserList';
import { createMonthLayout, type MonthLayoutOptions } from './createMonthLayout';
import type { Month } from './monthDays';
import { paging } from './paging';

export interface MonthListHandle {
  /** The first month in view. */
  getCurrent: () => Month;
  previous: () => void;
  next: () => void;
}

/** What the list hands to each of its months. */
export interface ListedMonth extends Month {
  onPrevMonthPress: () => void;
  onNextMonthPress: () => void;
  onLayout: (event: LayoutChangeEvent) => void;
}

export interface MonthListProps
  extends MonthLayoutOptions,
    Pick<FlatListProps<Month>, 'style' | 'testID' | 'pagingEnabled'> {
  /** The position of the month that the list opens at. */
  startIndex: number;
  /** How many months side by side are in view. */
  monthsInView?: number;
  renderMonth: (month: ListedMonth) => ReactElement;
  /** Told the position of the first month in view, and all months. */
  onCurrentChange?: (index: number, months: Month[]) => void;
  ref?: Ref<MonthListHandle>;
}

/** A month counts as shown from here on. */
const viewabilityConfig = { itemVisiblePercentThreshold: 75 };

const keyOf = ({ year, month }: Month) => `${year}-${month}`;

/** The list would go to its first month only after measuring, a frame too late. */
const NO_LATE_START = { x: 0, y: 0 };

/** Where a paged list may rest besides at the start of a page. */
interface Rest {
  index: number;
  /** Whether the list shall go there. */
  isDestination?: boolean;
}

interface MonthItemProps {
  item: Month;
  index: number;
  renderMonth: MonthListProps['renderMonth'];
  controls: MonthListHandle;
  onMeasure: (index: number, height: number) => void;
}

const MonthItem = memo(function MonthItem({
  item,
  index,
  renderMonth,
  controls,
  onMeasure,
}: MonthItemProps) {
  return renderMonth({
    ...item,
    onPrevMonthPress: controls.previous,
    onNextMonthPress: controls.next,
    onLayout: ({ nativeEvent }) => onMeasure(index, nativeEvent.layout.height),
  });
});

/** The months of a calendar, side by side or one under another, of which only those near the view are drawn. */
export const MonthList = memo(function MonthList({
  months,
  horizontal,
  width,
  heightOf,
  startIndex,
  monthsInView = 1,
  pagingEnabled = false,
  renderMonth,
  onCurrentChange,
  testID,
  style,
  ref,
}: MonthListProps) {
  const list = useRef<FlatList<Month>>(null);
  const current = useRef(startIndex);
  const latest = useLatest({ months, monthsInView, onCurrentChange });
  const [isPlaced, setIsPlaced] = useState(false);
  const [rest, setRest] = useState<Rest>({ index: startIndex });
  const viewWidth = horizontal ? width * monthsInView : width;

  const layout = useMemo(
    () => createMonthLayout({ months, horizontal, width, heightOf }),
    [months, horizontal, width, heightOf],
  );
  const [opening] = useState(() =>
    layout.shownFrom(startIndex, horizontal ? viewWidth : Dimensions.get('window').height),
  );

  // Before the first frame, and again when the months have another width.
  useLayoutEffect(() => {
    const offset = layout.offsetOf(current.current);
    if (!offset) return;
    return scrollAsDrawn(() => list.current?.scrollToOffset({ offset, animated: false }));
  }, [layout]);

  // Only now may the list rest there.
  useEffect(() => {
    if (rest.isDestination) list.current?.scrollToIndex(rest);
  }, [rest]);

  const controls = useMemo<MonthListHandle>(() => {
    const moveBy = (step: number) => {
      const index = current.current + step;
      if (index < 0 || index >= months.length) return;
      setRest({ index, isDestination: true });
      carryFocus(list.current, index);
    };
    return {
      getCurrent: () => months[current.current],
      previous: () => moveBy(-1),
      next: () => moveBy(1),
    };
  }, [months]);
  useImperativeHandle(ref, () => controls, [controls]);

  // A list never takes another one.
  const handleViewableItems = useCallback(
    ({ viewableItems: [first] }: { viewableItems: ViewToken<Month>[] }) => {
      if (!first?.isViewable || first.index == null) return;
      const { index } = first;
      const { months, monthsInView, onCurrentChange } = latest.current;
      setIsPlaced(true);
      if (monthsInView > 1 && index % monthsInView === 0) setRest({ index });
      current.current = index;
      onCurrentChange?.(index, months);
    },
    [latest],
  );

  const renderItem = useCallback(
    ({ item, index }: { item: Month; index: number }) => (
      <MonthItem
        item={item}
        index={index}
        renderMonth={renderMonth}
        controls={controls}
        onMeasure={layout.measure}
      />
    ),
    [renderMonth, controls, layout],
  );

  const getItemLayout = useCallback(
    (_: unknown, index: number) => ({
      index,
      length: layout.lengthOf(index),
      offset: layout.offsetOf(index),
    }),
    [layout],
  );

  const pages = pagingEnabled
    ? paging({
        pageLength: viewWidth,
        pages: Math.ceil(months.length / monthsInView),
        rest: layout.offsetOf(rest.index),
      })
    : undefined;

  return (
    <FlatList
      {...browserListProps}
      {...pages}
      ref={list}
      testID={testID}
      data={months}
      keyExtractor={keyOf}
      renderItem={renderItem}
      getItemLayout={getItemLayout}
      horizontal={horizontal}
      style={[pages?.style, { width: viewWidth }, style]}
      // A taller month that is drawn later would push away what follows the list.
      contentContainerStyle={horizontal && { minHeight: layout.tallest() }}
      showsHorizontalScrollIndicator={false}
      showsVerticalScrollIndicator={false}
      removeClippedSubviews={isAndroid()}
      // In a browser, a list that remembers where it began draws nothing when it jumps to its very start.
      initialScrollIndex={isPlaced ? undefined : opening.first}
      initialNumToRender={isPlaced ? 0 : opening.count}
      contentOffset={NO_LATE_START}
      windowSize={5}
      maxToRenderPerBatch={2}
      viewabilityConfig={viewabilityConfig}
      onViewableItemsChanged={handleViewableItems}
    />
  );
});
