import { StyleSheet, View } from 'react-native';
import { ZNKButton } from '@/kits/znk';
import type { ZNKButtonProps } from '@/kits/znk/controls/ZNKButton';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { appResources } from '@/kits/znk/theme/appResources';

type ArticleButtonBarProps = Pick<ZNKButtonProps, 'text' | 'buttonStyle' | 'onPress'>;

/** The end of a sheet, with the button that applies what was chosen in it. */
export const ArticleButtonBar = (button: ArticleButtonBarProps) => (
  <View style={[styles.bar, { height: ZNKUtil.isIphoneX() ? 106 : 82 }]}>
    <ZNKButton {...button} />
  </View>
);

const { border, color, spacing } = appResources;

const styles = StyleSheet.create({
  bar: {
    padding: spacing.m,
    borderTopWidth: border.width.thin,
    borderTopColor: color.borderSubtle,
    backgroundColor: color.uiLightPrimary,
  },
});
