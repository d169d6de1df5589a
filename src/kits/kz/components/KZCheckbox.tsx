/*
 * Draws a checkbox as a selection row with a mark of its own. The row gets the caller's props and
 * a `renderMark` function, through which it hands back the state of the ring. The mark chooses its
 * colours from the three flags, and scales a dash and a check that lie in the same box. The
 * checked value is not stored here; it comes from the caller with each render.
 */
import { Animated, StyleSheet, View } from 'react-native';
import { CheckIcon } from '@/kits/common/pictures/CheckIcon';
import { IndeterminateIcon } from '@/kits/common/pictures/IndeterminateIcon';
import { ownColors } from '@/kits/common/press/ownColors';
import type { KZComponents } from '../theme/componentTokens';
import { useKZTheme } from '../theme/useKZTheme';
import { type RingState, SelectionRing } from './SelectionRing';
import { type KZSelectionProps, SelectionRow } from './SelectionRow';
import { useMarkScale } from './useMarkScale';

interface KZCheckboxProps extends KZSelectionProps {
  indeterminate?: boolean;
}

/**
 * Required here, so that the defaults are settled in `KZCheckbox` and the colours never depend on
 * an undefined flag.
 */
type CheckboxState = Required<Pick<KZCheckboxProps, 'value' | 'disabled' | 'error'>>;

const MARK_SIZE = 16;

/**
 * The order of the cases is their rank: disabled goes before error, and error before `value`. A
 * checked box with an error that is also disabled gets the disabled colours, and `value` changes
 * the box colour only when neither of the others is set.
 */
function getMarkColors({ value, disabled, error }: CheckboxState, tokens: KZComponents) {
  if (disabled) {
    return {
      box: tokens.KZUiControlBgcolorRadioCheckboxDisabled,
      ring: tokens.KZStyleLineBordercolorBold,
      mark: tokens.KZUiControlBordercolorRadioKnobDisabled,
    };
  }
  if (error) {
    return {
      box: tokens.KZStyleSurfaceBgcolorError,
      ring: tokens.KZStyleLineBordercolorError,
      mark: tokens.KZStyleIconInkHighlightRed,
    };
  }
  return {
    box: value
      ? tokens.KZUiControlBgcolorRadioCheckboxSurfaceBgActive
      : tokens.KZUiControlBgcolorRadioCheckboxSurfaceBg,
    ring: tokens.KZUiControlBordercolorRadioCheckboxLineOn,
    mark: tokens.KZUiControlBordercolorRadioKnobLine,
  };
}

function KZCheckboxMark({
  indeterminate,
  ringState,
  ...state
}: CheckboxState & { indeterminate: boolean; ringState: RingState }) {
  const { KZComponents, KZPrimitives } = useKZTheme();
  const colors = getMarkColors(state, KZComponents);
  const check = useMarkScale(state.value, state.value);
  const dash = useMarkScale(indeterminate, state.value);
  // Shared by both icons, so that dash and check agree in size and colour.
  const picture = { width: MARK_SIZE, height: MARK_SIZE, accentColor: colors.mark };
  return (
    <View style={[styles.box, { backgroundColor: colors.box }]}>
      <Animated.View style={[styles.mark, dash]}>
        <IndeterminateIcon {...picture} />
      </Animated.View>
      <Animated.View style={[styles.mark, check]}>
        <CheckIcon {...picture} />
      </Animated.View>
      <SelectionRing
        state={ringState}
        restingColor={colors.ring}
        borderRadius={KZPrimitives.KZBorder.radius.default}
      />
    </View>
  );
}

export function KZCheckbox({ indeterminate = false, ...props }: KZCheckboxProps) {
  // These defaults serve the mark; the row gets `props` as they came. `indeterminate` is taken out
  // of them and reaches the row only as `isMixed`, which a true `value` switches off.
  const { value = false, disabled = false, error = false } = props;
  return (
    <SelectionRow
      {...props}
      accessibilityRole="checkbox"
      isMixed={indeterminate && !value}
      renderMark={({ ring }) => (
        <KZCheckboxMark
          value={value}
          disabled={disabled}
          error={error}
          indeterminate={indeterminate}
          ringState={ring}
        />
      )}
    />
  );
}

/**
 * The marks are taken out of the layout, so they share one place and the box keeps its size
 * whatever their scales are.
 */
const styles = StyleSheet.create({
  box: { ...ownColors, width: MARK_SIZE, height: MARK_SIZE, marginTop: 3, borderRadius: 2 },
  mark: { position: 'absolute' },
});
