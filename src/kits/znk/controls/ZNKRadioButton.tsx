import { StyleSheet, View } from 'react-native';
import { ownColors } from '@/kits/common/press/ownColors';
import { withSmartKey } from '../support/smartKeys';
import { R } from '../theme/R';
import { useTheme } from '../theme/ThemeContext';
import { getRadioColors, getRadioGeometry, type RadioSize } from './radioMarkStyle';
import { SelectionControl, type SelectionProps } from './SelectionControl';

export interface ZNKRadioButtonProps extends SelectionProps {
  size?: RadioSize;
  /** The fill while selected. */
  color?: string;
}

const circleOf = (diameter: number, borderWidth: number) => ({
  width: diameter,
  height: diameter,
  borderRadius: diameter / 2,
  borderWidth,
});

function RadioButton({
  value = false,
  disabled = false,
  error,
  size = 'medium',
  color,
  ...rest
}: ZNKRadioButtonProps) {
  const { frame, circle, ringWidth, dot, dotBorderWidth, labelVariant } = getRadioGeometry(size);
  const { ring, fill, dotRing } = getRadioColors({ value, disabled, error, color }, useTheme());
  return (
    <SelectionControl
      accessibilityRole="radio"
      value={value}
      disabled={disabled}
      labelLook={{ variant: labelVariant, ink: disabled ? 'muted' : 'primary' }}
      {...rest}
    >
      <View style={[styles.centred, ownColors, { width: frame, height: frame }]}>
        <View
          style={[
            styles.centred,
            circleOf(circle, value ? R.border.width.thick : ringWidth),
            { borderColor: ring, backgroundColor: fill },
          ]}
        >
          <View
            style={[circleOf(dot, dotBorderWidth), { borderColor: dotRing, backgroundColor: fill }]}
          />
        </View>
      </View>
    </SelectionControl>
  );
}

RadioButton.smartKeyName = ['label', 'description'];

export const ZNKRadioButton = withSmartKey(RadioButton);

const styles = StyleSheet.create({ centred: { alignItems: 'center', justifyContent: 'center' } });
