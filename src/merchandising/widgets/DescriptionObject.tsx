import {
  type DimensionValue,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { useTheme, ZNKText } from '@/kits/znk';
import type { TextVariant } from '@/kits/znk/controls/ZNKText';
import { appResources } from '@/kits/znk/theme/appResources';
import type {
  DescriptionObjectAttributes,
  DescriptionObjectStyle,
  HorizontalAlignment,
  TextPlacement,
  TextStyleSpec,
} from '../MerchandisingSection';
import { getShownText, getTextProps } from './descriptionTextProps';
import { getTypographyTokenFromVariant } from './getTypographyTokenFromVariant';
import { WidgetImage } from './WidgetImage';
import { WidgetRating } from './WidgetRating';

/** On the picture, or below it. */
export const MODE = { INSIDE: 'INSIDE', OUTSIDE: 'OUTSIDE' } as const;

interface DescriptionObjectProps {
  attributes: DescriptionObjectAttributes;
  style?: DescriptionObjectStyle;
  textHorizontalAlignment?: HorizontalAlignment;
  mode?: TextPlacement;
  /** The sizes of the texts for which the style gives none. */
  fallbackTextVariant: { titleTextVariant: TextVariant; lineTextVariant: TextVariant };
  additionalStyle?: StyleProp<ViewStyle>;
  maxWidth?: DimensionValue;
}

const alignments = {
  LEFT: { place: 'flex-start', textAlign: 'left' },
  CENTER: { place: 'center', textAlign: 'center' },
  RIGHT: { place: 'flex-end', textAlign: 'right' },
} as const satisfies Record<HorizontalAlignment, object>;

/** Where the texts of a block stand: on a picture in its middle, below one at its beginning. */
export const getBlockAlignment = (alignment?: HorizontalAlignment, mode?: TextPlacement) =>
  alignments[alignment ?? (mode === MODE.OUTSIDE ? 'LEFT' : 'CENTER')] ??
  alignments[mode === MODE.OUTSIDE ? 'LEFT' : 'CENTER'];

/** The texts of an item: a title, its ratings and up to three lines, each as the backend styles it. */
export function DescriptionObject({
  attributes,
  style = {},
  textHorizontalAlignment,
  mode,
  fallbackTextVariant: { titleTextVariant, lineTextVariant },
  additionalStyle,
  maxWidth,
}: DescriptionObjectProps) {
  const theme = useTheme();
  const { title, ratingText, noRatingText, firstLine, secondLine, thirdLine } = attributes;
  if (!(title || ratingText || noRatingText || firstLine || secondLine || thirdLine)) return null;

  const { place, textAlign } = getBlockAlignment(textHorizontalAlignment, mode);
  const ownColor = mode === MODE.OUTSIDE ? theme.darkPrimary : theme.lightPrimary;

  const lines = [
    {
      text: firstLine,
      icon: attributes.firstLineIcon,
      textStyle: style.firstLineStyle,
      limit: secondLine === null && thirdLine === null ? 2 : 1,
    },
    {
      text: secondLine,
      icon: attributes.secondLineIcon,
      textStyle: style.secondLineStyle,
      limit: thirdLine === null ? 2 : 1,
    },
    {
      text: thirdLine,
      icon: attributes.thirdLineIcon,
      textStyle: style.thirdLineStyle,
      limit: 1,
    },
  ];
  return (
    <View style={[styles.block, { alignItems: place, maxWidth }, additionalStyle]}>
      {title ? (
        <View style={[styles.title, { justifyContent: place }]}>
          <DescriptionText
            text={title}
            textStyle={style.titleStyle}
            variant={titleTextVariant}
            color={ownColor}
            textAlign={textAlign}
            lines={Number(style.titleStyle?.maxLine) || 2}
          />
        </View>
      ) : null}
      <View style={[styles.rating, { alignItems: place }]}>
        <WidgetRating
          primary={attributes.primaryRating}
          secondary={attributes.secondaryRating}
          text={ratingText}
          noRatingText={noRatingText || 'No rating yet'}
          textVariant={lineTextVariant}
          color={ownColor}
        />
      </View>
      {lines.map(({ limit, ...line }, row) => (
        <DescriptionLine
          // biome-ignore lint/suspicious/noArrayIndexKey: each line has a place of its own.
          key={row}
          {...line}
          variant={lineTextVariant}
          color={ownColor}
          place={place}
          textAlign={textAlign}
          lines={Number(line.textStyle?.maxLine) || limit}
        />
      ))}
    </View>
  );
}

interface DescriptionTextProps {
  text?: string | null;
  textStyle?: TextStyleSpec;
  /** Where the style gives none. */
  variant: TextVariant;
  color: string;
  textAlign: 'left' | 'center' | 'right';
  lines: number;
}

/** One text of a block, as the backend styles it. */
export const DescriptionText = ({
  text,
  textStyle,
  variant,
  color,
  textAlign,
  lines,
}: DescriptionTextProps) => {
  if (!text) return null;
  const { style, ...props } = getTextProps(textStyle, variant, { darkPrimary: color });
  return (
    <ZNKText {...props} numberOfLines={lines} style={[style, { textAlign }]}>
      {getShownText(text, textStyle)}
    </ZNKText>
  );
};

interface DescriptionLineProps extends DescriptionTextProps {
  icon?: string;
  place: 'flex-start' | 'center' | 'flex-end';
}

/** A text in a row of its own, behind its icon. */
export function DescriptionLine({ icon, place, ...line }: DescriptionLineProps) {
  if (!line.text) return null;
  const { variant } = getTextProps(line.textStyle, line.variant);
  const { fontSize } = getTypographyTokenFromVariant(variant ?? line.variant);
  return (
    <View style={[styles.line, { justifyContent: place }]}>
      <WidgetImage src={icon} height={fontSize} style={styles.icon} />
      <DescriptionText {...line} />
    </View>
  );
}

const { spacing } = appResources;

const styles = StyleSheet.create({
  block: { width: '100%', marginTop: spacing.xs, overflow: 'hidden' },
  title: { flexDirection: 'row', flexGrow: 1, flexShrink: 1 },
  rating: { marginTop: spacing.xxs },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    width: '100%',
    marginTop: spacing.xxs / 2,
  },
  icon: { marginRight: spacing.xxs },
});
