import { useRef } from 'react';
import {
  type FlatListProps,
  ScrollView,
  type ScrollViewProps,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import { mouseDrag } from './mouseDrag';
import type { CardInterval } from './restAtCards';

/** A browser rests at elements, so it needs no interval. */
export const restAtCards = (_interval: CardInterval, inset: number) =>
  ({
    horizontal: true,
    showsHorizontalScrollIndicator: false,
    style: [styles.row, { scrollPaddingLeft: inset } as ViewStyle],
    renderScrollComponent: (props) => <Row {...props} />,
  }) satisfies Partial<FlatListProps<unknown>>;

const styles = StyleSheet.create({
  // A swipe past the row's end would turn the tabs around it, or leave the page.
  row: { scrollSnapType: 'x mandatory', overscrollBehaviorX: 'contain' } as ViewStyle,
  cardStart: { scrollSnapAlign: 'start' } as ViewStyle,
});

export const { cardStart } = styles;

/** A browser tells of scrolling, but not of the drag by which a list knows that somebody is there. */
function Row({ onScroll, ...props }: ScrollViewProps) {
  const hasBegun = useRef(false);
  return (
    <ScrollView
      {...props}
      {...mouseDrag}
      onScroll={(event) => {
        if (!hasBegun.current) props.onScrollBeginDrag?.(event);
        hasBegun.current = true;
        onScroll?.(event);
      }}
    />
  );
}
