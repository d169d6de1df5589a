import type { RefAttributes } from 'react';
import { Text, type TextProps, type TextStyle } from 'react-native';
import { isWeb } from '@/platform/operatingSystem';
import type { KZComponents } from '../theme/componentTokens';
import type { KZTypographyRole } from '../theme/KZPrimitives';
import { useKZTheme } from '../theme/useKZTheme';

/** Also takes any other text, which then adds nothing. */
type OrOther<Known> = Known | (string & {});

export type KZTextVariant = OrOther<KZTypographyRole>;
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
  const { KZComponents, KZPrimitives } = useKZTheme();
  const color = KZComponents[ink as keyof KZComponents] as string | undefined;
  const typography = KZPrimitives.KZTypography[variant as KZTypographyRole] as
    | TextStyle
    | undefined;
  return (
    <Text
      {...(isWeb() && getKZHeadingProps(variant))}
      {...rest}
      style={[{ color }, typography, fixedStyle, style]}
    />
  );
}

const fixedStyle: TextStyle = { textAlign: 'left', fontVariant: ['tabular-nums'] };
