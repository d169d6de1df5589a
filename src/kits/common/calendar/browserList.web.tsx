import { flushSync } from 'react-dom';
import {
  type CellRendererProps,
  type FlatList,
  type FlatListProps,
  ScrollView,
  type ScrollViewProps,
  View,
} from 'react-native';
import type { Month } from './monthDays';

/** Draws the months that a long jump leads to before the browser shows the place, not a frame later. */
const renderScrollComponent = ({ onScroll, ...props }: ScrollViewProps) => (
  <ScrollView {...props} onScroll={(event) => flushSync(() => onScroll?.(event))} />
);

const MonthCell = ({ index, style, children }: CellRendererProps<Month>) => (
  <View {...{ dataSet: { month: index } }} style={style}>
    {children}
  </View>
);

export const browserListProps: Partial<FlatListProps<Month>> = {
  renderScrollComponent,
  CellRendererComponent: MonthCell,
};

const buttonsOf = (month: Element) => Array.from(month.querySelectorAll('button'));

/**
 * Lets the keyboard go on in the month that an arrow leads to, from the same arrow or what follows it. Else the
 * next key would lead back, and the list drops the arrow that was pressed once it is far away.
 */
export function carryFocus(list: FlatList<Month> | null, index: number) {
  const view: Element | undefined = list?.getScrollableNode();
  const focused = document.activeElement;
  const month = view?.contains(focused) && focused?.closest('[data-month]');
  const next = view?.querySelector(`[data-month="${index}"]`);
  if (!month || !next || next === month) return;
  const place = buttonsOf(month).indexOf(focused as HTMLButtonElement);
  buttonsOf(next)
    .find((button, position) => position >= place && !button.disabled)
    ?.focus({ preventScroll: true });
}
