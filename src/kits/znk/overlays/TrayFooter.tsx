import { StyleSheet, View } from 'react-native';
import { ZNKButton, type ZNKButtonProps } from '../controls/ZNKButton';
import { ZNKUtil } from '../support/ZNKUtil';
import { R } from '../theme/R';
import { useTheme } from '../theme/ThemeContext';

const { spacing, border } = R;

export interface TrayFooterProps {
  /** Both texts are text keys. */
  primaryButtonText?: string;
  secondaryButtonText?: string;
  primaryButtonStyle?: ZNKButtonProps['buttonStyle'];
  secondaryButtonStyle?: ZNKButtonProps['buttonStyle'];
  onPrimaryButtonPress?: () => void;
  onSecondaryButtonPress?: () => void;
}

export function TrayFooter({
  primaryButtonText,
  secondaryButtonText,
  primaryButtonStyle,
  secondaryButtonStyle,
  onPrimaryButtonPress,
  onSecondaryButtonPress,
}: TrayFooterProps) {
  const paddingBottom = ZNKUtil.getBottomInsetHeight() + spacing.m;
  return (
    <View style={[styles.footer, { paddingBottom, borderColor: useTheme().borderDivide }]}>
      {secondaryButtonText ? (
        <View style={[styles.button, styles.secondary]}>
          <ZNKButton
            variant={ZNKButton.VARIANT.SECONDARY}
            smartKey={secondaryButtonText}
            buttonStyle={secondaryButtonStyle}
            onPress={onSecondaryButtonPress}
          />
        </View>
      ) : null}
      <View style={styles.button}>
        <ZNKButton
          variant={ZNKButton.VARIANT.PRIMARY}
          smartKey={primaryButtonText}
          buttonStyle={primaryButtonStyle}
          onPress={onPrimaryButtonPress}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  footer: {
    flexDirection: 'row',
    justifyContent: 'space-around',
    padding: spacing.m,
    borderTopWidth: border.width.thin,
  },
  button: { flex: 1 },
  secondary: { marginRight: spacing.m },
});
