import type { TextStyle, ViewStyle } from 'react-native';
import { ZNKUtil } from '../../support/ZNKUtil';
import { R } from '../../theme/R';

const { spacing } = R;

export const HORIZONTAL_LINE_LENGTH = 24;
export const INDEX_INDICATOR_DIMENSION = 24;
export const VERTICAL_LINE_WIDTH = 3;

/** Of one step in a row: the width of the screen as it is when the kit loads, less a margin on each side. */
export const ITEM_MAX_LENGTH = ZNKUtil.getScreenWidth() - 2 * spacing.s;
export const MOBILE_ITEM_MIN_LENGTH = ITEM_MAX_LENGTH / 3;
/** Leaves room for the circle, and for a line with its margins. */
export const TEXT_MAX_LENGTH =
  ITEM_MAX_LENGTH - INDEX_INDICATOR_DIMENSION - HORIZONTAL_LINE_LENGTH - 2 * spacing.s;

/** Without an index no step is active. */
type ActiveIndex = number | undefined;

export const isActive = (index: number, activeEventIndex: ActiveIndex) =>
  index === activeEventIndex;

export const isCompleted = (index: number, activeEventIndex: ActiveIndex) =>
  activeEventIndex !== undefined && index < activeEventIndex;

export const keyExtractor = (_item: string, index: number) => String(index);

/** Where a circle stands in its row of the column: on the line, and beside the first line of its label. */
export const getIndicatorPosition = (index: number): ViewStyle => ({
  position: 'absolute',
  left: spacing.s + 2,
  ...(index !== 0 && { top: spacing.xs }),
});

export const getListItemStyle = (index: number, last: number): ViewStyle | undefined =>
  index !== 0 && index !== last ? { alignItems: 'center' } : undefined;

/** The last label stands in line with the others though no line runs beside it. */
export function getTextWrapperStyle(index: number, last: number): ViewStyle {
  if (index === 0) return { paddingBottom: spacing.xs };
  if (index === last) {
    return {
      borderLeftWidth: 0,
      paddingLeft: spacing.xs + VERTICAL_LINE_WIDTH,
      paddingTop: spacing.xs,
    };
  }
  return { paddingVertical: spacing.xs };
}

export const getTextMaxWidth = (index: number, last: number) =>
  index !== 0 && index !== last ? TEXT_MAX_LENGTH : TEXT_MAX_LENGTH + HORIZONTAL_LINE_LENGTH;

export function getTextStyle(index: number, activeEventIndex: ActiveIndex): TextStyle | undefined {
  if (isActive(index, activeEventIndex)) return { fontWeight: '600' };
  if (isCompleted(index, activeEventIndex)) return { textDecorationLine: 'line-through' };
  return undefined;
}
