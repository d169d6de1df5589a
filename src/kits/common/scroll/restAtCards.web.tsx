import { useRef } from 'react';
import {
  type FlatListProps,
  ScrollView,
  type ScrollViewProps,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import { containedRow } from './containedRow';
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
  row: { ...containedRow, scrollSnapType: 'x mandatory' } as ViewStyle,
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
