/*
 * Gives the measures and colours of a radio mark. getRadioGeometry looks up the size in one table
 * and throws for a name outside it. getRadioColors first asks whether the mark is selected: if so,
 * ring and fill share one colour, and if not, there is no fill and the ring alone tells the state.
 */
import { R } from '../theme/R';
import type { ThemeColorSet } from '../theme/themeColorSets';
import type { TextVariant } from './ZNKText';

const { thick, bold } = R.border.width;

interface RadioGeometry {
  /** The room that the mark takes. The circle of the large one reaches beyond it. */
  frame: number;
  circle: number;
  /** The width of the ring while it is not selected. */
  ringWidth: number;
  dot: number;
  dotBorderWidth: number;
  labelVariant: TextVariant;
}

/**
 * The check with satisfies keeps the three keys as literals, from which RadioSize is made.
 */
const sizes = {
  large: {
    frame: 26,
    circle: 28,
    ringWidth: bold,
    dot: 14,
    dotBorderWidth: bold,
    labelVariant: 'ui-baseline',
  },
  medium: {
    frame: 24,
    circle: 20,
    ringWidth: thick,
    dot: 10,
    dotBorderWidth: bold,
    labelVariant: 'ui-baseline',
  },
  small: {
    frame: 16,
    circle: 16,
    ringWidth: thick,
    dot: 6,
    dotBorderWidth: thick,
    labelVariant: 'ui-tiny',
  },
} satisfies Record<string, RadioGeometry>;

export type RadioSize = keyof typeof sizes;

export function getRadioGeometry(size: string): RadioGeometry {
  if (!Object.hasOwn(sizes, size)) throw new Error(`Unknown RadioButton size: ${size}`);
  return sizes[size as RadioSize];
}

interface RadioState {
  value: boolean;
  disabled: boolean;
  error?: boolean;
  /** The fill while selected. */
  color?: string;
}

export function getRadioColors(
  { value, disabled, error, color }: RadioState,
  { tintPrimary, lightSecondary, darkSecondary }: ThemeColorSet,
) {
  if (value) {
    // Disabled outranks the caller's colour, and an error does not show while the mark is
    // selected.
    const fill = disabled ? lightSecondary : (color ?? tintPrimary);
    return { ring: fill, fill, dotRing: R.color.uiLightPrimary };
  }
  // Without a selection the order is reversed: a mark that is both disabled and in error has a red
  // ring.
  const rest = disabled ? lightSecondary : darkSecondary;
  return {
    ring: error ? R.color.uiRedPrimary : rest,
    fill: undefined,
    dotRing: R.color.uiLightNeutral,
  };
}
