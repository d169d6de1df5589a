import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTheme, ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import type { MerchandisingSectionItem, TextPlacement } from '../MerchandisingSection';
import { DescriptionObject } from './DescriptionObject';
import { OnSectionPictureContext } from './SectionBackground';

interface GridItemTextsMobileProps extends Pick<MerchandisingSectionItem, 'attributes' | 'style'> {
  placement: TextPlacement;
}

const textAligns: Record<string, 'center' | 'right' | undefined> = {
  CENTER: 'center',
  RIGHT: 'right',
};

const descriptionVariants = { titleTextVariant: 'title-3', lineTextVariant: 'ui-tiny' } as const;

/** The texts of an image card, on its picture or below it. */
export function GridItemTextsMobile({
  attributes = {},
  style: { properties = {} } = {},
  placement,
}: GridItemTextsMobileProps) {
  const { lightPrimary, darkPrimary } = useTheme();
  const isOnSectionPicture = useContext(OnSectionPictureContext);
  const { textHorizontalAlignment = 'LEFT', outsideContentBackground, titleType } = properties;

  if ('descriptionObject' in attributes) {
    return attributes.descriptionObject ? (
      <DescriptionObject
        attributes={attributes.descriptionObject}
        style={properties.descriptionObjectStyle}
        mode={placement}
        fallbackTextVariant={descriptionVariants}
        textHorizontalAlignment={properties.textHorizontalAlignment}
      />
    ) : null;
  }

  const { title, subtitle } = attributes;
  if (!title) return null;
  const isOutside = placement === 'OUTSIDE';
  const isOnPicture = !isOutside || (isOnSectionPicture && outsideContentBackground !== 'WHITE');
  const ownColor = isOnPicture ? lightPrimary : darkPrimary;
  const textAlign = textAligns[textHorizontalAlignment] ?? 'left';
  const titleLine = (
    <ZNKText
      key="title"
      variant={isOutside ? 'ui-small' : 'ui-tiny'}
      numberOfLines={2}
      style={[styles.title, { color: properties.titleColor || ownColor, textAlign }]}
    >
      {title}
    </ZNKText>
  );
  const subtitleLine = subtitle ? (
    <ZNKText
      key="subtitle"
      variant={isOutside ? 'ui-tiny' : 'caption-micro'}
      numberOfLines={2}
      style={{ color: properties.subtitleColor || ownColor, textAlign }}
    >
      {subtitle}
    </ZNKText>
  ) : null;

  if (isOutside) return <View style={styles.below}>{[titleLine, subtitleLine]}</View>;
  if (titleType === 'TYPE_2') return <View style={styles.inside}>{[titleLine, subtitleLine]}</View>;
  const isFirstType = titleType === undefined || titleType === 'TYPE_1';
  return isFirstType ? <View style={styles.inside}>{[subtitleLine, titleLine]}</View> : null;
}

const { spacing, typography } = appResources;

const styles = StyleSheet.create({
  title: typography.weightMedium,
  inside: { gap: spacing.xxs },
  below: { width: '100%', marginTop: spacing.xs, paddingHorizontal: spacing.xxs },
});
