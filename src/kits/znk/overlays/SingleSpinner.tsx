import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  FlatList,
  type FlatListProps,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  StyleSheet,
  View,
} from 'react-native';
import { R } from '../theme/R';
import { ThemeProvider } from '../theme/ThemeContext';
import { ThemeDefault } from '../theme/themeColorSets';
import { SingleSpinnerItem } from './SingleSpinnerItem';
import { SpinnerSnapRule } from './SpinnerSnapRule';

export interface SpinnerOption<Value = unknown> {
  value: Value;
  label: string;
}

export interface SingleSpinnerProps<Value>
  extends Omit<Partial<FlatListProps<SpinnerOption<Value>>>, 'data' | 'renderItem'> {
  options: SpinnerOption<Value>[];
  /** Where the wheel starts. It doesn't follow later changes. */
  value?: Value;
  /** How many rows are seen: an odd number, since the one in the middle is marked. */
  numberDisplay?: number;
  rowHeight?: number;
  /** Called again and again while the wheel turns, also with the same value. */
  onChange?: (value: Value) => void;
}

const ROW_HEIGHT = R.typography.uiBaseline.lineHeight + 2 * R.spacing.xs;
/** A list can be moved only after it was laid out. */
const JUMP_DELAY = 100;

const MARK = { dataSet: { 'tray-type': 'spinner' } };

const stepsByAction: Record<string, number> = { increment: 1, decrement: -1 };
const stepsByKey: Record<string, number> = {
  ArrowDown: 1,
  ArrowUp: -1,
  End: Number.POSITIVE_INFINITY,
  Home: Number.NEGATIVE_INFINITY,
};

/** A wheel of options, of which the one in the marked row is chosen. */
export function SingleSpinner<Value>({
  options,
  value,
  numberDisplay = 3,
  rowHeight = ROW_HEIGHT,
  onChange,
  accessibilityLabel,
  ...rest
}: SingleSpinnerProps<Value>) {
  const list = useRef<FlatList<SpinnerOption<Value>>>(null);
  const [start] = useState(() =>
    value
      ? Math.max(
          0,
          options.findIndex((option) => option.value === value),
        )
      : 0,
  );
  const [selected, setSelected] = useState(start);

  const getSelected = useEffectEvent(() => selected);
  // To the start, and back to the chosen row when the rows get another height, as in a phone that is turned.
  useEffect(() => {
    const offset = getSelected() * rowHeight;
    const jump = setTimeout(
      () => list.current?.scrollToOffset({ offset, animated: false }),
      JUMP_DELAY,
    );
    return () => clearTimeout(jump);
  }, [rowHeight]);

  /** The ends of the wheel can be pulled beyond its options. */
  const nearestRow = (row: number) => Math.min(Math.max(row, 0), options.length - 1);

  /** The row that keys have sent the wheel to, until it gets there or a finger takes it. */
  const aim = useRef<number>(undefined);
  const forgetAim = () => {
    aim.current = undefined;
  };

  const handleScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const row = nearestRow(Math.round(nativeEvent.contentOffset.y / rowHeight));
    if (row < 0) return;
    if (row === aim.current) forgetAim();
    setSelected(row);
    onChange?.(options[row].value);
  };

  const turnTo = useCallback(
    (row: number) => {
      aim.current = row;
      list.current?.scrollToOffset({ offset: row * rowHeight });
    },
    [rowHeight],
  );
  const turnBy = (rows = 0) => turnTo(nearestRow((aim.current ?? selected) + rows));

  const inBrowsers = {
    onWheel: forgetAim,
    onKeyDown: (event: { key: string; preventDefault: () => void }) => {
      if (!(event.key in stepsByKey)) return;
      event.preventDefault();
      turnBy(stepsByKey[event.key]);
    },
  };

  /** The rows above the marked one, and below it. */
  const room = Math.floor(numberDisplay / 2) * rowHeight;

  return (
    <View
      {...inBrowsers}
      onTouchStart={forgetAim}
      accessible
      tabIndex={0}
      accessibilityRole="adjustable"
      accessibilityLabel={accessibilityLabel}
      accessibilityValue={{
        min: 0,
        max: options.length - 1,
        now: selected,
        text: options[selected]?.label,
      }}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) => turnBy(stepsByAction[nativeEvent.actionName])}
      style={[styles.wheel, { height: numberDisplay * rowHeight }]}
    >
      <SpinnerSnapRule />
      {/* The wheel is light in every theme, so its texts are those of the light one. */}
      <ThemeProvider value={ThemeDefault}>
        <FlatList
          {...MARK}
          ref={list}
          data={options}
          extraData={selected}
          keyExtractor={({ label }, index) => `${index} ${label}`}
          renderItem={({ item, index }) => (
            <SingleSpinnerItem
              index={index}
              itemHeight={rowHeight}
              label={item.label}
              isSelected={index === selected}
              onPress={turnTo}
            />
          )}
          tabIndex={-1}
          pagingEnabled
          snapToInterval={rowHeight}
          showsVerticalScrollIndicator={false}
          scrollEventThrottle={16}
          onScroll={handleScroll}
          initialNumToRender={options.length}
          getItemLayout={(_, index) => ({
            index,
            offset: index * rowHeight,
            length: rowHeight,
          })}
          contentContainerStyle={{ paddingVertical: room }}
          {...rest}
        />
      </ThemeProvider>
      <View pointerEvents="none" style={[styles.markedRow, { top: room, height: rowHeight }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  wheel: { backgroundColor: R.color.uiLightStain },
  markedRow: {
    position: 'absolute',
    left: '5%',
    width: '90%',
    borderTopWidth: R.border.width.thick,
    borderBottomWidth: R.border.width.thick,
    borderColor: R.color.borderSubtle,
  },
});
