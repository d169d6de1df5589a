import { StyleSheet, View } from 'react-native';
import { BackArrowIcon } from '@/kits/common/pictures/BackArrowIcon';
import { SearchIcon } from '@/kits/common/pictures/SearchIcon';
import { spokenLabel } from '@/kits/common/spokenLabel';
import { ZNKButton, type ZNKButtonProps } from '../controls/ZNKButton';
import { ZNKInputField, type ZNKInputFieldProps } from '../controls/ZNKInputField';
import { ZNKTouchableWrapper } from '../controls/ZNKTouchableWrapper';
import type { WithSmartKeyProps } from '../support/smartKeys';
import { ZNKUtil } from '../support/ZNKUtil';
import { R } from '../theme/R';
import { useTheme } from '../theme/ThemeContext';

const { spacing } = R;

export interface ZNKTextInputHeaderProps
  extends Omit<ZNKInputFieldProps, 'size' | 'variant' | 'iconLeft'>,
    WithSmartKeyProps {
  closeText?: string;
  onClose?: () => void;
  /** Of the close button. */
  size?: ZNKButtonProps['size'];
  /** Without it there is no back arrow. */
  onBackButtonPress?: () => void;
  backgroundColor?: string;
}

/** A search field in the place of a screen's header. */
export function ZNKTextInputHeader({
  closeText = spokenLabel('close'),
  onClose,
  size,
  onBackButtonPress,
  backgroundColor,
  smartKey,
  ...field
}: ZNKTextInputHeaderProps) {
  const theme = useTheme();
  return (
    <View style={[styles.bar, { backgroundColor: backgroundColor ?? theme.brand }]}>
      {onBackButtonPress && (
        <ZNKTouchableWrapper
          accessibilityLabel={spokenLabel('back')}
          style={styles.back}
          onPress={onBackButtonPress}
        >
          <BackArrowIcon width={24} height={24} accentColor={theme.lightPrimary} />
        </ZNKTouchableWrapper>
      )}
      <View style={styles.input}>
        <ZNKInputField
          {...field}
          smartKey={typeof smartKey === 'string' ? { accessibilityLabel: smartKey } : smartKey}
          variant={ZNKInputField.VARIANT_STANDARD}
          size="small"
          iconLeft={<SearchIcon width={16} height={16} accentColor={theme.darkPrimary} />}
        />
      </View>
      <ZNKButton
        variant={ZNKButton.VARIANT.TEXT_WHITE}
        text={closeText}
        size={size}
        style={styles.close}
        onPress={onClose}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    height: ZNKUtil.getNavBarHeight(),
    paddingLeft: spacing.s,
    paddingRight: spacing.xs,
  },
  back: { paddingRight: spacing.s },
  input: { flex: 1 },
  close: { marginLeft: spacing.xs, minWidth: 56 },
});
