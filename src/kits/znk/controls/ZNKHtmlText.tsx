import type { StyleProp, TextStyle } from 'react-native';
import { MarkupView, type MarkupViewProps } from '@/kits/common/markup/MarkupView';
import { deepLinkOpener } from '@/platform/deepLinkOpener';
import { R } from '../theme/R';
import { useTheme } from '../theme/ThemeContext';
import type { ThemeColorSet } from '../theme/themeColorSets';

export type HtmlStyles = Record<string, StyleProp<TextStyle>>;

/** The kit's styles by tag name. */
const tagStyles = (theme: ThemeColorSet): Record<string, TextStyle> => {
  const { headline, title1, title2, title3, weightMedium, weightBold } = R.typography;
  return {
    a: { ...weightMedium, color: theme.tintPrimary },
    h1: headline,
    h2: title1,
    h3: title2,
    h4: title3,
    b: weightBold,
    strong: weightBold,
  };
};

const themeStyle = (theme: ThemeColorSet): TextStyle => ({
  color: theme.darkPrimary,
  textAlign: 'left',
  ...R.typography.weightRegular,
});

interface ZNKHtmlTextProps extends Omit<MarkupViewProps, 'value' | 'stylesheet' | 'textStyle'> {
  htmlText?: string | null;
  /** Text styles by tag name, each over the kit's own for that tag. */
  htmlStyles?: HtmlStyles;
  style?: StyleProp<TextStyle>;
}

/** Opens the links in its text, unless its owner does. */
export function ZNKHtmlText({
  htmlText,
  htmlStyles,
  style,
  onLinkPress = deepLinkOpener.openURL,
  ...rest
}: ZNKHtmlTextProps) {
  const theme = useTheme();
  const stylesheet: HtmlStyles = tagStyles(theme);
  for (const tag in htmlStyles) stylesheet[tag] = [stylesheet[tag], htmlStyles[tag]];
  return (
    <MarkupView
      {...rest}
      value={htmlText}
      stylesheet={stylesheet}
      textStyle={[themeStyle(theme), style]}
      onLinkPress={onLinkPress}
    />
  );
}
