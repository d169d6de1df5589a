import type { RefAttributes } from 'react';
import { StyleSheet, Text, type TextProps, type TextStyle } from 'react-native';
import { isWeb } from '@/platform/operatingSystem';
import type { KZComponents } from '../theme/componentTokens';
import { createThemedStyles } from '../theme/createThemedStyles';
import type { KZTypographyRole } from '../theme/KZPrimitives';

/** Also takes any other text, which then adds nothing. */
type OrOther<Known> = Known | (string & {});

type KZTextVariant = OrOther<KZTypographyRole>;
export type KZTextInk = OrOther<keyof KZComponents>;

const heading = (level: number) => ({ accessibilityRole: 'heading', 'aria-level': level });

const headings: Record<string, object | undefined> = {
  titleLarge: heading(1),
  titleNormal: heading(2),
  titleSmall: heading(3),
};

const NO_HEADING = {};

/** What makes a heading of a text in a browser, where readers jump from one to the next. */
export const getKZHeadingProps = (variant: KZTextVariant) => headings[variant] ?? NO_HEADING;

export interface KZTextProps extends TextProps, RefAttributes<Text> {
  variant?: KZTextVariant;
  ink?: KZTextInk;
}

export function KZText({
  variant = 'uiNormal',
  ink = 'KZStyleTextInkPrimary',
  style,
  ...rest
}: KZTextProps) {
  const styleOf = useTextStyles();
  return (
    <Text
      {...(isWeb() && getKZHeadingProps(variant))}
      {...rest}
      style={[styleOf(variant, ink), style]}
    />
  );
}

/** A page has many texts, but few kinds: each kind gets its style once. */
const useTextStyles = createThemedStyles((tokens, { KZTypography }, { figures }) => {
  const styles = new Map<string, TextStyle>();
  return (variant: KZTextVariant, ink: KZTextInk): TextStyle => {
    const kind = `${variant} ${ink}`;
    const known = styles.get(kind);
    if (known) return known;
    const { text } = StyleSheet.create<{ text: TextStyle }>({
      text: {
        color: tokens[ink as keyof KZComponents] as string | undefined,
        ...(KZTypography[variant as KZTypographyRole] as TextStyle | undefined),
        textAlign: 'left',
        fontVariant: figures,
      },
    });
    styles.set(kind, text);
    return text;
  };
});
