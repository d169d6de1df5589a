import { useEffect, useRef, useState } from 'react';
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
  /** How many rows are seen. */
  numberDisplay?: number;
  /** Called again and again while the wheel turns, also with the same value. */
  onChange?: (value: Value) => void;
}

const ROW_HEIGHT = R.typography.uiBaseline.lineHeight + 2 * R.spacing.xs;
/** A list can be moved only after it was laid out. */
const JUMP_DELAY = 100;

const MARK = { dataSet: { 'tray-type': 'spinner' } };

const stepsByAction: Record<string, number> = { increment: 1, decrement: -1 };
const stepsByKey: Record<string, number> = { ArrowDown: 1, ArrowUp: -1 };

/** A wheel of options, of which the one in the marked row is chosen. */
export function SingleSpinner<Value>({
  options,
  value,
  numberDisplay = 3,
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

  useEffect(() => {
    const jump = setTimeout(
      () => list.current?.scrollToOffset({ offset: start * ROW_HEIGHT, animated: false }),
      JUMP_DELAY,
    );
    return () => clearTimeout(jump);
  }, [start]);

  /** The ends of the wheel can be pulled beyond its options. */
  const nearestRow = (row: number) => Math.min(Math.max(row, 0), options.length - 1);

  const handleScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const row = nearestRow(Math.round(nativeEvent.contentOffset.y / ROW_HEIGHT));
    if (row < 0) return;
    setSelected(row);
    onChange?.(options[row].value);
  };

  const turnBy = (rows = 0) =>
    list.current?.scrollToOffset({ offset: nearestRow(selected + rows) * ROW_HEIGHT });

  const keyboard = {
    onKeyDown: (event: { key: string; preventDefault: () => void }) => {
      if (!(event.key in stepsByKey)) return;
      event.preventDefault();
      turnBy(stepsByKey[event.key]);
    },
  };

  return (
    <View
      {...keyboard}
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
      style={[styles.wheel, { height: numberDisplay * ROW_HEIGHT }]}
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
              itemHeight={ROW_HEIGHT}
              label={item.label}
              isSelected={index === selected}
            />
          )}
          tabIndex={-1}
          pagingEnabled
          snapToInterval={ROW_HEIGHT}
          showsVerticalScrollIndicator={false}
          scrollEventThrottle={16}
          onScroll={handleScroll}
          initialNumToRender={options.length}
          getItemLayout={(_, index) => ({
            index,
            offset: index * ROW_HEIGHT,
            length: ROW_HEIGHT,
          })}
          contentContainerStyle={[
            styles.rows,
            // Also the last option reaches the marked row, however many rows are seen below it.
            { paddingBottom: Math.max(1, numberDisplay - 2) * ROW_HEIGHT },
          ]}
          {...rest}
        />
      </ThemeProvider>
      <View pointerEvents="none" style={styles.markedRow} />
    </View>
  );
}

const styles = StyleSheet.create({
  wheel: { backgroundColor: R.color.uiLightStain },
  rows: { alignItems: 'center', paddingTop: ROW_HEIGHT },
  markedRow: {
    position: 'absolute',
    top: ROW_HEIGHT,
    left: '5%',
    width: '90%',
    height: ROW_HEIGHT,
    borderTopWidth: R.border.width.thick,
    borderBottomWidth: R.border.width.thick,
    borderColor: R.color.borderSubtle,
  },
});
