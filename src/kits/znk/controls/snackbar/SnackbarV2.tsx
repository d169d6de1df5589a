import { type ComponentProps, useCallback } from 'react';
import {
  Image,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { CloseIcon } from '@/kits/common/pictures/CloseIcon';
import { spokenLabel } from '@/kits/common/spokenLabel';
import { R } from '../../theme/R';
import { useWarningAtMount } from '../useWarningAtMount';
import { ZNKButton } from '../ZNKButton';
import { ZNKText } from '../ZNKText';
import { actionButtonStyle } from './actionButtonStyle';
import {
  chooseLook,
  type SnackbarLookProps,
  type SnackbarType,
  type SnackbarVariant,
} from './snackbarVariants';

const { color, spacing } = R;

interface Look {
  background: string;
  title?: TextStyle;
  message?: string;
  action?: string;
}

const strongTitle = { color: color.uiLightPrimary, opacity: 0.75 };

const looks: Record<SnackbarVariant | SnackbarType, Look> = {
  POSITIVE: {
    background: color.uiGreenSecondary,
    title: strongTitle,
    action: color.uiLightNeutral,
  },
  SUBTLE_POSITIVE: {
    background: color.uiGreenLight,
    title: { color: color.uiGreenDark },
    message: color.uiGreenDark,
    action: color.uiDarkNeutral,
  },
  ALERT: { background: color.uiRedSecondary, title: strongTitle, action: color.uiLightNeutral },
  SUBTLE_ALERT: {
    background: color.uiRedLight,
    title: { color: color.uiRedDark },
    message: color.uiRedDark,
    action: color.uiDarkNeutral,
  },
  WARNING: {
    background: color.uiYellowPrimary,
    title: { color: R.opacity.obscure(color.uiDarkPrimary) },
    message: color.textPrimary,
    action: color.uiDarkNeutral,
  },
  SUBTLE_WARNING: {
    background: color.uiYellowLight,
    title: { color: color.uiYellowDark },
    message: color.uiYellowDark,
    action: color.uiDarkNeutral,
  },
  NEUTRAL_LIGHT: {
    background: color.uiLightStain,
    title: { color: color.uiDarkSecondary },
    message: color.uiDarkPrimary,
    action: color.uiBluePrimary,
  },
  SUCCESS: { background: color.uiGreenSecondary },
  SUBTLE_SUCCESS: {
    background: color.uiGreenLight,
    message: color.uiGreenDark,
    action: color.uiDarkNeutral,
  },
  ERROR: { background: color.uiRedSecondary },
  SUBTLE_ERROR: {
    background: color.uiRedLight,
    message: color.uiRedDark,
    action: color.uiDarkNeutral,
  },
};

export interface SnackbarV2Props extends SnackbarLookProps {
  title?: string;
  message?: string;
  style?: StyleProp<ViewStyle>;
  actionText?: string;
  actionOnPress?: () => void;
  actionType?: 'text' | 'icon';
  actionIconUrl?: string;
}

export function SnackbarV2({
  variant,
  type,
  title = '',
  message = '',
  style,
  actionText = spokenLabel('close'),
  actionOnPress,
  actionType = 'text',
  actionIconUrl = '',
}: SnackbarV2Props) {
  useWarningAtMount(
    type != null &&
      'Using "type" props at Snackbar V2 will be deprecated. Please use "variant" props instead',
  );
  const look = chooseLook(looks, { variant, type }) ?? looks.POSITIVE;
  const actionColor = look.action ?? color.uiLightPrimary;
  const action = { onPress: actionOnPress, buttonStyle: actionButtonStyle(actionColor) };
  return (
    <View
      accessibilityRole="alert"
      accessibilityLiveRegion="polite"
      style={[styles.bar, { backgroundColor: look.background }, style]}
    >
      {title ? (
        <ZNKText variant="ui-tiny" numberOfLines={2} style={[styles.title, look.title]}>
          {title}
        </ZNKText>
      ) : null}
      <ZNKText variant="ui-small" style={{ color: look.message ?? color.uiLightPrimary }}>
        {message}
      </ZNKText>
      <View style={styles.action}>
        {actionType === 'icon' ? (
          <IconAction {...action} label={actionText} url={actionIconUrl} color={actionColor} />
        ) : (
          <ZNKButton {...action} text={actionText} />
        )}
      </View>
    </View>
  );
}

interface IconActionProps extends ComponentProps<typeof ZNKButton> {
  url: string;
  color: string;
}

function IconAction({ url, color: tintColor, ...button }: IconActionProps) {
  const Icon = useCallback(
    () =>
      url ? (
        <Image source={{ uri: url }} tintColor={tintColor} style={styles.icon} />
      ) : (
        <CloseIcon accentColor={tintColor} />
      ),
    [url, tintColor],
  );
  return <ZNKButton.Icon {...button} Icon={Icon} />;
}

const styles = StyleSheet.create({
  bar: {
    margin: spacing.xxs,
    borderRadius: R.border.radius.default,
    ...R.elevation.hover,
    paddingHorizontal: spacing.s,
    paddingTop: spacing.s,
    paddingBottom: spacing.xxs,
  },
  title: {
    color: color.uiLightSecondary,
    paddingBottom: spacing.xxs,
    ...R.typography.weightBold,
  },
  action: { alignSelf: 'flex-end' },
  icon: { width: 24, height: 24 },
});
