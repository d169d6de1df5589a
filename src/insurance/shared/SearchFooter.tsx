import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ZNKButton } from '@/kits/znk';
import type { ZNKButtonProps } from '@/kits/znk/controls/ZNKButton';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { appResources } from '@/kits/znk/theme/appResources';
import type { TextKey } from '@/localisation/i18nFacade';

interface SearchFooterProps extends Pick<ZNKButtonProps, 'disabled' | 'loading'> {
  /** Of the button's text. */
  smartKey: TextKey;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Ends a search form, or stays below it, with the button that sends it. */
export const SearchFooter = ({ style, ...button }: SearchFooterProps) => (
  <View
    style={[styles.footer, { paddingBottom: spacing.m + ZNKUtil.getBottomInsetHeight() }, style]}
  >
    <ZNKButton {...button} buttonStyle={appResources.style.buttonMainCta} style={styles.button} />
  </View>
);

const { border, color, spacing } = appResources;

const styles = StyleSheet.create({
  footer: {
    padding: spacing.m,
    borderTopWidth: border.width.thick,
    borderTopColor: color.uiLightNeutral,
    backgroundColor: color.uiLightPrimary,
  },
  button: { height: 48 },
});
