import { type ComponentType, type PropsWithChildren, use } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { PictureProps } from '@/kits/common/pictures/PictureProps';
import { R } from '@/kits/znk';
import { FieldContext } from '../FormContext';

interface FieldIconProps extends PictureProps {
  style?: StyleProp<ViewStyle>;
}

export interface FieldRowProps {
  /** Stands before the field. It gets its size and its colours, 24 points and dark grey unless told otherwise. */
  Icon?: ComponentType<PictureProps> | null;
  iconProps?: FieldIconProps;
  /** Of the whole row. */
  style?: StyleProp<ViewStyle>;
}

const { color, spacing } = R;

const iconLook: PictureProps = {
  width: 24,
  height: 24,
  accentColor: color.uiDarkSecondary,
  fillColor: color.uiDarkSecondary,
};

/** A field with an icon before it, which stands on the line of the field's text. */
export function FieldRow({ Icon, iconProps, style, children }: PropsWithChildren<FieldRowProps>) {
  const { style: iconStyle, ...look } = iconProps ?? {};
  return (
    <View ref={use(FieldContext)?.place} style={[styles.row, style]}>
      {Icon && (
        <View style={[styles.icon, iconStyle]}>
          <Icon {...iconLook} {...look} />
        </View>
      )}
      <View style={styles.field}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  icon: { marginTop: spacing.xxl, marginRight: spacing.s },
  field: { flex: 1 },
});
