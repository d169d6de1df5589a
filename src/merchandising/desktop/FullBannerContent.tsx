import { StyleSheet, type TextStyle } from 'react-native';
import { ChevronRightIcon } from '@/kits/common/pictures/ChevronRightIcon';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { TrackedAnchor } from '@/platform/TrackedAnchor';
import type { MerchandisingSectionItem } from '../MerchandisingSection';
import type { WidgetProps } from '../WidgetProps';
import { colorOf } from '../widgets/colorOf';

interface FullBannerContentProps extends Pick<WidgetProps, 'onContentClick' | 'onNavigate'> {
  item: MerchandisingSectionItem;
}

/** The texts on a picture, and what to do next. */
export function FullBannerContent({ item, onContentClick, onNavigate }: FullBannerContentProps) {
  const { attributes = {}, style: { properties = {} } = {}, link, linkType } = item;
  const { textAlignment, titleColor, descriptionColor, ctaType, ctaTextColor } = properties;
  const textAlign = textAlignment === 'CENTER' ? 'center' : 'left';
  const inColor = (color: unknown): TextStyle => ({
    textAlign,
    ...(colorOf(color, undefined) && { color: colorOf(color, undefined) }),
  });
  const isOutlined = ctaType === 'BORDER';
  return (
    <>
      <ZNKText variant="display" numberOfLines={2} style={inColor(titleColor)}>
        {attributes.title}
      </ZNKText>
      <ZNKText
        variant="ui-large"
        numberOfLines={2}
        style={[styles.description, inColor(descriptionColor)]}
      >
        {attributes.description}
      </ZNKText>
      {attributes.ctaText ? (
        <TrackedAnchor
          href={link}
          linkType={linkType}
          onClick={() => onContentClick?.(item)}
          onNavigate={onNavigate}
          style={[
            styles.cta,
            isOutlined && styles.outline,
            isOutlined && { borderColor: colorOf(ctaTextColor, appResources.color.uiDarkPrimary) },
          ]}
        >
          <ZNKText style={[styles.ctaText, inColor(ctaTextColor)]}>{attributes.ctaText}</ZNKText>
          {!isOutlined && (
            <ChevronRightIcon
              width={16}
              height={16}
              accentColor={colorOf(ctaTextColor, undefined)}
            />
          )}
        </TrackedAnchor>
      ) : null}
    </>
  );
}

const { border, spacing, typography } = appResources;

const styles = StyleSheet.create({
  description: { ...typography.weightBold, marginTop: spacing.ml },
  cta: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s,
    marginTop: spacing.m,
  },
  outline: {
    paddingHorizontal: spacing.m,
    paddingVertical: spacing.xs,
    borderWidth: border.width.thick,
    borderRadius: border.radius.default,
  },
  ctaText: { ...typography.weightBold, flexShrink: 1 },
});
