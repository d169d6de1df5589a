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
    style: { scrollSnapType: 'x mandatory', scrollPaddingLeft: inset } as ViewStyle,
    renderScrollComponent: (props) => <Row {...props} />,
  }) satisfies Partial<FlatListProps<unknown>>;

export const { cardStart } = StyleSheet.create({
  cardStart: { scrollSnapAlign: 'start' } as ViewStyle,
});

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
