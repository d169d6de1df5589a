import { StyleSheet, View } from 'react-native';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import type { DescriptionObjectStyle, TextStyleSpec } from '../MerchandisingSection';
import { getTextProps } from './descriptionTextProps';
import { WidgetImage } from './WidgetImage';

interface HighlightedTextChipProps {
  text: string;
  icon?: string;
  textStyle?: TextStyleSpec;
  textBackgroundColor?: string;
  iconSize?: Pick<DescriptionObjectStyle, 'highlightedIconWidth' | 'highlightedIconHeight'>;
}

/** What is special about an item, in a line above its texts. */
export const HighlightedTextChip = ({
  text,
  icon,
  textStyle,
  textBackgroundColor,
  iconSize: { highlightedIconWidth, highlightedIconHeight } = {},
}: HighlightedTextChipProps) => (
  <View style={[styles.chip, { backgroundColor: textBackgroundColor }]}>
    <WidgetImage
      src={icon}
      width={Number(highlightedIconWidth) || 16}
      height={Number(highlightedIconHeight) || 16}
      objectFit="contain"
      imgixQuery={padded}
      style={styles.icon}
    />
    <ZNKText {...getTextProps(textStyle)}>{text}</ZNKText>
  </View>
);

const { spacing } = appResources;

const padded = { 'cm-pad_resize': true };

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    padding: spacing.xxs,
  },
  icon: { marginRight: spacing.xxs },
});
