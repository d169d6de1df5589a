/*
 * Shows HTML text in the kit's typography. The kit's styles by tag are joined with the caller's
 * and handed to `MarkupView` together with a base style for all text. Links go to the deep link
 * opener unless the caller handles them.
 */
import type { StyleProp, TextStyle } from 'react-native';
import { MarkupView, type MarkupViewProps } from '@/kits/common/markup/MarkupView';
import { deepLinkOpener } from '@/platform/deepLinkOpener';
import type { KZComponents } from '../theme/componentTokens';
import { KZPrimitives } from '../theme/KZPrimitives';
import { useKZTheme } from '../theme/useKZTheme';

export type HtmlStyles = Record<string, StyleProp<TextStyle>>;

/**
 * Read once from the fixed primitives when the module loads, so of the tag styles only the link
 * colour follows the theme.
 */
const { titleHuge, titleLarge, titleNormal, titleSmall, paragraphNormal, uiNormal } =
  KZPrimitives.KZTypography;

/** The kit's text styles by tag name. */
export const TagDefaultStyles = (components: KZComponents): HtmlStyles => ({
  h1: titleHuge,
  h2: titleLarge,
  h3: titleNormal,
  h4: titleSmall,
  p: paragraphNormal,
  a: { fontWeight: 'bold', color: components.KZStyleTextInkAction },
  caption: uiNormal,
});

interface KZHtmlTextProps extends Omit<MarkupViewProps, 'value' | 'stylesheet' | 'textStyle'> {
  htmlText?: string | null;
  /** Text styles by tag name, each over the kit's own for that tag. */
  htmlStyles?: HtmlStyles;
  /** Of every text, under the styles of its tag. */
  style?: StyleProp<TextStyle>;
}

export function KZHtmlText({
  htmlText,
  htmlStyles,
  style,
  onLinkPress = deepLinkOpener.openURL,
  ...rest
}: KZHtmlTextProps) {
  const { KZComponents } = useKZTheme();
  const stylesheet = TagDefaultStyles(KZComponents);
  // The caller's style comes last and wins property by property. A tag the kit does not know
  // becomes `[undefined, style]`, which is valid, and without `htmlStyles` the loop does nothing.
  // The object is new in each render, so writing to it changes nothing shared.
  for (const tag in htmlStyles) stylesheet[tag] = [stylesheet[tag], htmlStyles[tag]];
  return (
    <MarkupView
      {...rest}
      value={htmlText}
      stylesheet={stylesheet}
      textStyle={[{ color: KZComponents.KZStyleTextInkPrimary }, style]}
      onLinkPress={onLinkPress}
    />
  );
}
