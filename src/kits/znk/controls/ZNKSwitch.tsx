import { Switch, type SwitchProps } from 'react-native';
import { isIphone } from '@/platform/phoneSystem';
import { withSmartKey } from '../support/smartKeys';
import { R } from '../theme/R';
import { useTheme } from '../theme/ThemeContext';
import { withControlValue } from './withControlValue';

interface ZNKSwitchProps extends Omit<SwitchProps, 'onChange' | 'onValueChange'> {
  onChange?: (value: boolean) => void;
}

function ThemedSwitch({
  onChange,
  trackColor,
  ios_backgroundColor,
  thumbColor = R.color.uiLightPrimary,
  ...rest
}: ZNKSwitchProps) {
  const { lightSecondary, tintPrimary } = useTheme();
  return (
    <Switch
      {...rest}
      onValueChange={onChange}
      trackColor={trackColor ?? { false: lightSecondary, true: tintPrimary }}
      {...(isIphone()
        ? { ios_backgroundColor: ios_backgroundColor ?? lightSecondary }
        : { thumbColor })}
    />
  );
}

export const ZNKSwitch = withSmartKey(withControlValue(ThemedSwitch));
