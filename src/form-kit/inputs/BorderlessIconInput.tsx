import { cloneElement, isValidElement } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { plainInputStyle } from '@/kits/common/press/plainInputStyle';
import { R, ZNKImage } from '@/kits/znk';
import type { ZNKInputFieldProps } from '@/kits/znk/controls/ZNKInputField';

const ICON_SIZE = 14;

type BorderlessIconInputProps = Pick<
  ZNKInputFieldProps,
  'value' | 'iconLeft' | 'placeholder' | 'editable' | 'tabIndex' | 'multiline' | 'testID'
>;

/** A text on light ground in place of a framed input, with a small picture before it. */
export const BorderlessIconInput = ({ iconLeft, value, ...input }: BorderlessIconInputProps) => (
  <View style={styles.row}>
    {iconLeft ? (
      <View style={styles.icon}>
        {isValidElement<{ width?: number; height?: number }>(iconLeft) ? (
          cloneElement(iconLeft, { width: ICON_SIZE, height: ICON_SIZE })
        ) : (
          <ZNKImage source={iconLeft} flipOnRTL style={styles.picture} />
        )}
      </View>
    ) : null}
    <TextInput
      {...input}
      value={value ?? ''}
      underlineColorAndroid="transparent"
      style={[R.typography.uiBaseline, plainInputStyle(), styles.input]}
    />
  </View>
);

const { color, spacing } = R;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', backgroundColor: color.uiLightPrimary },
  icon: { marginHorizontal: spacing.xxs },
  picture: { width: ICON_SIZE, height: ICON_SIZE },
  input: { flex: 1, color: color.uiDarkPrimary },
});
