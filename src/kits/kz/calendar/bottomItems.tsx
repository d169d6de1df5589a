/*
 * Holds the drawings of the small markers used in the calendar, and turns a marker's name into an
 * SVG element in theme colours. The list of names is the source of both the type and the runtime
 * check, and the table of drawings is keyed by it.
 */
import type { ReactElement } from 'react';
import type { ColorValue } from 'react-native';
import Svg, { Path, type PathProps } from 'react-native-svg';
import type { KZComponents } from '../theme/componentTokens';
import { useKZTheme } from '../theme/useKZTheme';

/** The markers that a day can carry under its number, and a legend explain. */
export const BottomItemTypeList = ['bar', 'dot', 'circle', 'triangle', 'cross'] as const;

/**
 * Derived from the list, so a name added there without a drawing in `markers` fails the type
 * check.
 */
export type BottomItemType = (typeof BottomItemTypeList)[number];

interface Marker
  extends Pick<PathProps, 'd' | 'strokeWidth' | 'strokeLinecap' | 'strokeLinejoin' | 'fill'> {
  width: number;
  height: number;
  /**
   * The name of a theme token and not a colour, so that one constant table serves all themes.
   */
  color: keyof KZComponents;
}

/**
 * Each canvas leaves room for the stroke, half of which falls outside the path. The bar runs from
 * 3 to 19 and its round caps add 3 at both ends, which fills 0 to 22. The dot is a line without
 * length, of which only the caps show.
 */
const markers: Record<BottomItemType, Marker> = {
  bar: {
    width: 22,
    height: 6,
    d: 'M3 3 L19 3',
    color: 'KZStyleIconInkHighlightGreen',
    strokeWidth: 6,
    strokeLinecap: 'round',
  },
  dot: {
    width: 6,
    height: 6,
    d: 'M3 3 L3 3',
    color: 'KZStyleIconInkHighlightGreen',
    strokeWidth: 6,
    strokeLinecap: 'round',
  },
  circle: {
    width: 16,
    height: 16,
    d: 'M8 8 m6 0 a6 6 0 1 0 -12 0 a6 6 0 1 0 12 0',
    color: 'KZStyleIconInkAction',
    strokeWidth: 4,
    fill: 'transparent',
  },
  triangle: {
    width: 16,
    height: 16,
    d: 'M2 13 L8 2 L14 13 Z',
    color: 'KZStyleIconInkHighlightYellow',
    strokeWidth: 4,
    strokeLinejoin: 'round',
    fill: 'transparent',
  },
  cross: {
    width: 15,
    height: 15,
    d: 'M2 2 L13 13 M13 2 L2 13',
    color: 'KZStyleIconInkSecondary',
    strokeWidth: 4,
    strokeLinecap: 'round',
    fill: 'transparent',
  },
};

/**
 * Accepts anything, because a ready-made element may come in place of a name; it equals no entry
 * of the list and gives false.
 */
export const isBottomItemType = (type: unknown): type is BottomItemType =>
  BottomItemTypeList.includes(type as BottomItemType);

/** The drawing of a marker in the colours of the theme; nothing for any other name. */
export function useBottomItemIcon(type: unknown): ReactElement | undefined {
  const { KZComponents } = useKZTheme();
  if (!isBottomItemType(type)) return undefined;
  const { width, height, color, ...path } = markers[type];
  return (
    <Svg width={width} height={height}>
      <Path {...path} stroke={KZComponents[color] as ColorValue} />
    </Svg>
  );
}
