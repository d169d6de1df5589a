import type { ReactElement } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';

const { color, spacing, typography } = appResources;

interface UserInfoRowProps {
  title: string;
  subtitle?: string;
  leftIcon?: ReactElement;
  rightIcon?: ReactElement;
  style?: StyleProp<ViewStyle>;
}

/** Who books, on a white band above the form. */
export const UserInfoRow = ({ title, subtitle, leftIcon, rightIcon, style }: UserInfoRowProps) => (
  <View style={[styles.row, style]}>
    {leftIcon && <View style={[styles.icon, styles.leftIcon]}>{leftIcon}</View>}
    <View style={styles.texts}>
      <ZNKText numberOfLines={1} style={styles.title}>
        {title}
      </ZNKText>
      {subtitle ? (
        <ZNKText numberOfLines={1} style={styles.subtitle}>
          {subtitle}
        </ZNKText>
      ) : null}
    </View>
    {rightIcon && <View style={[styles.icon, styles.rightIcon]}>{rightIcon}</View>}
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 64,
    paddingHorizontal: spacing.m,
    paddingVertical: spacing.s,
    backgroundColor: color.uiLightPrimary,
  },
  icon: { maxWidth: 40, maxHeight: 40, borderRadius: 20, overflow: 'hidden' },
  leftIcon: { marginRight: spacing.s },
  rightIcon: { marginLeft: spacing.xs },
  texts: { flex: 1 },
  title: { ...typography.uiSmall, ...typography.weightMedium, color: color.uiDarkPrimary },
  subtitle: { ...typography.uiTiny, color: color.uiDarkSecondary },
});
