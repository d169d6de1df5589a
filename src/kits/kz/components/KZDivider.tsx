/*
 * Draws a thin line as a plain view. `getDividerStyle` turns the look and the length into a style,
 * and `KZDivider` fills in the defaults and lays a custom colour over the result. The style
 * function reads the theme through a hook, so it must be called during a render and never
 * conditionally.
 */
import { type ColorValue, type DimensionValue, View, type ViewStyle } from 'react-native';
import { useKZTheme } from '../theme/useKZTheme';

interface DividerLook {
  type?: 'BOLD' | 'SUBTLE' | 'CUSTOM';
  orientation?: 'HORIZONTAL' | 'VERTICAL';
  /** Where the line stands across its parent's axis. */
  alignment?: 'LEFT' | 'CENTER' | 'RIGHT';
}

const THICKNESS = 1;

const alignments = { LEFT: 'flex-start', CENTER: 'center', RIGHT: 'flex-end' } as const;

/**
 * Only `SUBTLE` and `VERTICAL` are tested for, so any other type is bold and any other orientation
 * horizontal. A vertical line of length 20 gets width 1 and height 20. An alignment that is not in
 * the table counts as left.
 */
export function getDividerStyle({
  length,
  orientation,
  type,
  alignment = 'LEFT',
}: DividerLook & { length?: DimensionValue | 'STRETCH' }): ViewStyle {
  // biome-ignore lint/correctness/useHookAtTopLevel: called only while something draws
  const { KZComponents } = useKZTheme();
  const extent = length === 'STRETCH' ? '100%' : length;
  return {
    backgroundColor:
      type === 'SUBTLE'
        ? KZComponents.KZStyleLineBordercolorSubtle
        : KZComponents.KZStyleLineBordercolorBold,
    ...(orientation === 'VERTICAL'
      ? { width: THICKNESS, height: extent }
      : { width: extent, height: THICKNESS }),
    alignSelf: alignments[alignment] ?? alignments.LEFT,
  };
}

export interface KZDividerProps extends DividerLook {
  /** As long as the parent, or as `lineLength`. */
  length?: 'STRETCH' | 'FIXED';
  /**
   * Read only when `length` is `FIXED`.
   */
  lineLength?: DimensionValue;
  /** The colour of a custom line. */
  borderColor?: ColorValue;
  testID?: string;
}

export function KZDivider({
  type = 'BOLD',
  orientation = 'HORIZONTAL',
  length = 'STRETCH',
  lineLength,
  alignment = 'LEFT',
  borderColor,
  testID,
}: KZDividerProps) {
  const style = getDividerStyle({
    length: length === 'STRETCH' ? length : lineLength,
    orientation,
    type,
    alignment,
  });
  // The colour is laid over the bold one, and only for `CUSTOM`; other types ignore `borderColor`.
  return (
    <View
      testID={testID}
      style={[style, type === 'CUSTOM' && borderColor != null && { backgroundColor: borderColor }]}
    />
  );
}
