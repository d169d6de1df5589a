import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTheme, ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import type { MerchandisingSectionItem, TextPlacement } from '../MerchandisingSection';
import { colorOf } from '../widgets/colorOf';
import { DescriptionObject } from '../widgets/DescriptionObject';
import { HighlightedTextChip } from '../widgets/HighlightedTextChip';

interface GridItemTextsProps extends Pick<MerchandisingSectionItem, 'attributes' | 'style'> {
  /** Below the picture; else they stand on it. */
  mode?: TextPlacement;
  highlighted: boolean;
  additionalStyle?: StyleProp<ViewStyle>;
}

const descriptionVariants = {
  titleTextVariant: 'title-1',
  lineTextVariant: 'ui-baseline',
} as const;

/** The texts of a tile. */
export function GridItemTexts({
  attributes: { descriptionObject, title, subtitle } = {},
  style: { properties = {} } = {},
  mode,
  highlighted,
  additionalStyle,
}: GridItemTextsProps) {
  const { darkPrimary, lightPrimary } = useTheme();
  if (descriptionObject) {
    const { highlightedText, highlightedIcon } = descriptionObject;
    const look = properties.descriptionObjectStyle;
    return (
      <>
        {highlightedText ? (
          <HighlightedTextChip
            text={highlightedText}
            icon={highlightedIcon}
            textStyle={look?.highlightedTextStyle}
            textBackgroundColor={look?.highlightedTextBackgroundColor}
            iconSize={look}
          />
        ) : null}
        <DescriptionObject
          attributes={descriptionObject}
          style={look}
          additionalStyle={additionalStyle}
          mode={mode}
          textHorizontalAlignment={properties.textHorizontalAlignment}
          fallbackTextVariant={descriptionVariants}
        />
      </>
    );
  }
  const isOutside = mode === 'OUTSIDE';
  const lookOf = (color: unknown) => ({
    color: colorOf(color, isOutside ? darkPrimary : lightPrimary),
    textAlign: isOutside ? ('left' as const) : ('center' as const),
  });
  return (
    <View style={additionalStyle}>
      {title ? (
        <ZNKText
          variant={highlighted ? 'display' : 'ui-large'}
          numberOfLines={2}
          style={[styles.title, lookOf(properties.titleColor)]}
        >
          {title}
        </ZNKText>
      ) : null}
      {subtitle ? (
        <ZNKText
          variant={highlighted ? 'ui-large' : 'ui-baseline'}
          numberOfLines={2}
          style={[styles.subtitle, lookOf(properties.subtitleColor)]}
        >
          {subtitle}
        </ZNKText>
      ) : null}
    </View>
  );
}

const { spacing, typography } = appResources;

const styles = StyleSheet.create({
  title: typography.weightBold,
  subtitle: { marginTop: spacing.s },
});
