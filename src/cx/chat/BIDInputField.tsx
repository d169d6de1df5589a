import { useState } from 'react';
import {
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputProps,
  type TextStyle,
} from 'react-native';
import { withoutOutline } from '@/kits/common/press/withoutOutline';
import { KZPrimitives, useKZTheme } from '@/kits/kz';

interface BIDInputFieldProps extends Omit<TextInputProps, 'style'> {
  error?: boolean;
  styles?: StyleProp<TextStyle>;
  /** See-through, but still in its place. */
  hidden?: boolean;
}

/** Takes a booking id. */
export function BIDInputField({
  error = false,
  styles: ownStyle,
  hidden = false,
  onFocus,
  onBlur,
  ...input
}: BIDInputFieldProps) {
  const { KZComponents } = useKZTheme();
  const [isFocused, setIsFocused] = useState(false);
  const restingColor = error
    ? KZComponents.KZStyleLineBordercolorError
    : KZComponents.KZUiInputBordercolor;
  const borderWidth = isFocused ? width.bold : width.thick;

  return (
    <TextInput
      {...input}
      placeholderTextColor={KZComponents.KZStyleTextInkSecondaryInvert}
      onFocus={(event) => {
        setIsFocused(true);
        onFocus?.(event);
      }}
      onBlur={(event) => {
        setIsFocused(false);
        onBlur?.(event);
      }}
      style={[
        styles.input,
        { color: KZComponents.KZStyleTextInkPrimary },
        ownStyle,
        {
          borderWidth,
          // The text stays where it is when the border grows.
          paddingHorizontal: KZSize.md - borderWidth,
          borderColor: isFocused ? KZComponents.KZStyleLineBordercolorFocus : restingColor,
        },
        hidden && styles.hidden,
      ]}
    />
  );
}

const { KZBorder, KZRadius, KZSize, KZTypography } = KZPrimitives;
const { width } = KZBorder;
const styles = StyleSheet.create({
  input: {
    ...withoutOutline,
    height: KZSize.xl4,
    paddingVertical: 0,
    borderRadius: KZRadius.md,
    fontFamily: KZTypography.fontFamily,
    fontSize: KZTypography.fontSize['15p'],
  },
  hidden: { opacity: 0 },
});
