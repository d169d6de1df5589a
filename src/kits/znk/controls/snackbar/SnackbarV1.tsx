import type { ComponentType } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { R } from '../../theme/R';
import { useWarningAtMount } from '../useWarningAtMount';
import { ZNKButton } from '../ZNKButton';
import { ZNKText } from '../ZNKText';
import { actionButtonStyle } from './actionButtonStyle';
import { chooseLook, type SnackbarLookProps } from './snackbarVariants';

const { color, spacing } = R;

const positive = { background: color.uiGreenSecondary, ink: color.uiLightPrimary };
const alert = { background: color.uiRedSecondary, ink: color.uiLightPrimary };

const looks = {
  POSITIVE: positive,
  SUCCESS: positive,
  ALERT: alert,
  ERROR: alert,
  WARNING: { background: color.uiYellowPrimary, ink: color.textPrimary },
};

const noLook = { background: undefined, ink: color.uiLightPrimary };

export interface SnackbarV1Props extends SnackbarLookProps {
  message?: string;
  style?: StyleProp<ViewStyle>;
  actionText?: string;
  actionOnPress?: () => void;
  renderAction?: ComponentType;
}

export function SnackbarV1({
  variant,
  type,
  message = '',
  style,
  actionText,
  actionOnPress,
  renderAction,
}: SnackbarV1Props) {
  useWarningAtMount(
    type != null &&
      'Using "type" props at Snackbar V1 will be deprecated. Please use "variant" props instead',
  );
  const { background, ink } = chooseLook(looks, { variant, type }) ?? noLook;
  return (
    <View
      accessibilityRole="alert"
      accessibilityLiveRegion="polite"
      style={[styles.bar, { backgroundColor: background }, style]}
    >
      <ZNKText style={[styles.message, { color: ink }]}>{message}</ZNKText>
      <ZNKButton.IconStart
        onPress={actionOnPress}
        buttonStyle={actionButtonStyle(ink)}
        text={actionText}
        size={ZNKButton.SIZE.SMALL}
        Icon={renderAction}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { width: '100%', flexDirection: 'row', alignItems: 'center', padding: spacing.xs },
  message: { flex: 1, fontSize: 14, lineHeight: 16, marginRight: spacing.xs },
});
