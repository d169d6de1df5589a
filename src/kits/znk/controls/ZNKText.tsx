import { Text, type TextProps, type TextStyle } from 'react-native';
import { withTextSmartKey } from '../support/smartKeys';
import { ZNKUtil } from '../support/ZNKUtil';
import { R } from '../theme/R';
import { useTheme } from '../theme/ThemeContext';
import type { ThemeColorSet } from '../theme/themeColorSets';

const VARIANT = {
  HERO: 'hero',
  DISPLAY: 'display',
  HEADLINE: 'headline',
  TITLE_1: 'title-1',
  TITLE_2: 'title-2',
  TITLE_3: 'title-3',
  UI_LARGE: 'ui-large',
  UI_BASELINE: 'ui-baseline',
  UI_SMALL: 'ui-small',
  UI_TINY: 'ui-tiny',
  CAPTION_TINY: 'caption-tiny',
  CAPTION_MICRO: 'caption-micro',
} as const;

const INK_VARIANT = {
  HIGHLIGHT: 'highlight',
  ALERT: 'alert',
  WARNING: 'warning',
  POSITIVE: 'positive',
  PRICE: 'price',
  PRIMARY: 'primary',
  SECONDARY: 'secondary',
  MUTED: 'muted',
  PRIMARY_INTERACTIVE: 'primary-interactive',
  DESTRUCTIVE_INTERACTIVE: 'destructive-interactive',
  WHITE: 'white',
} as const;

export type TextVariant = (typeof VARIANT)[keyof typeof VARIANT];
export type TextInk = (typeof INK_VARIANT)[keyof typeof INK_VARIANT];

/** Also takes any other text, which then counts as the default. */
type OrOther<Known extends string> = Known | (string & {});

/** Asked for any text, as callers do. */
type Lookup<Value> = Record<string, Value | undefined>;

const typographyNames: Lookup<keyof typeof R.typography> = {
  hero: 'hero',
  display: 'display',
  headline: 'headline',
  'title-1': 'title1',
  'title-2': 'title2',
  'title-3': 'title3',
  'ui-large': 'uiLarge',
  'ui-baseline': 'uiBaseline',
  'ui-small': 'uiSmall',
  'ui-tiny': 'uiTiny',
  'caption-tiny': 'captionTiny',
  'caption-micro': 'captionMicro',
} satisfies Record<TextVariant, keyof typeof R.typography>;

const inkColorKeys: Lookup<keyof ThemeColorSet> = {
  highlight: 'textHighlight',
  alert: 'textAlert',
  warning: 'textWarning',
  positive: 'textPositive',
  price: 'textPrice',
  primary: 'textPrimary',
  secondary: 'textSecondary',
  muted: 'textMuted',
  'primary-interactive': 'textPrimaryInteractive',
  'destructive-interactive': 'textDestructiveInteractive',
  white: 'textWhite',
} satisfies Record<TextInk, keyof ThemeColorSet>;

const heading = (level: number) => ({ accessibilityRole: 'heading', 'aria-level': level });

const headings: Lookup<object> = {
  headline: heading(1),
  'title-1': heading(2),
  'title-2': heading(3),
  'title-3': heading(4),
};

const NO_HEADING = {};

/** Reads the entry anew each time: it depends on the language of the moment. */
export const getTextTypography = (variant: OrOther<TextVariant>) =>
  R.typography[typographyNames[variant] ?? 'uiBaseline'] as TextStyle;

export const getTextInkColorKey = (ink: OrOther<TextInk>) => inkColorKeys[ink] ?? 'textPrimary';

/** What makes a heading of a text in a browser, where readers jump from one to the next. */
export const getTextAccessibilityProps = (variant: OrOther<TextVariant>) =>
  headings[variant] ?? NO_HEADING;

export interface ZNKTextProps extends TextProps {
  variant?: OrOther<TextVariant>;
  ink?: OrOther<TextInk>;
}

function ThemedText({
  variant = VARIANT.UI_BASELINE,
  ink = INK_VARIANT.PRIMARY,
  style,
  ...rest
}: ZNKTextProps) {
  const color = useTheme()[getTextInkColorKey(ink)];
  return (
    <Text
      {...(ZNKUtil.isWeb() && getTextAccessibilityProps(variant))}
      {...rest}
      style={[getTextTypography(variant), { color, textAlign: 'left' }, style]}
    />
  );
}

ThemedText.VARIANT = VARIANT;
ThemedText.INK_VARIANT = INK_VARIANT;
ThemedText.smartKeyName = 'children';

export const ZNKText = withTextSmartKey(ThemedText);
