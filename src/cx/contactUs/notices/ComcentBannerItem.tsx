import { memo } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { ChevronRightIcon } from '@/kits/common/pictures/ChevronRightIcon';
import { WarningIcon } from '@/kits/common/pictures/WarningIcon';
import { cardStart } from '@/kits/common/scroll/restAtCards';
import { KZPrimitives, KZText, useKZTheme } from '@/kits/kz';
import { ZNKTouchableWrapper } from '@/kits/znk';
import { useContentResource } from '@/shared/content/useContentResource';
import type { CommunicationArticle } from './communicationCenterService';

interface ComcentBannerItemProps extends CommunicationArticle {
  index: number;
  handleClickBanner: (article: CommunicationArticle) => void;
}

/** One notice of the strip, as wide as the screen. */
export const ComcentBannerItem = memo(function ComcentBannerItem({
  index,
  handleClickBanner,
  ...article
}: ComcentBannerItemProps) {
  const { width } = useWindowDimensions();
  const { KZStyleIconInkPrimary } = useKZTheme().KZComponents;
  const { data: texts } = useContentResource({ key: { Commcent: ['banner_description'] } });
  const bannerDescription = texts?.Commcent?.banner_description;
  return (
    <ZNKTouchableWrapper
      onPress={() => handleClickBanner({ ...article, bannerDescription })}
      testID={`frame-commcent-banner-${index}`}
    >
      <View style={[styles.row, cardStart, { width }]}>
        <View testID={`icon-commcent-warning-${index}`}>
          <WarningIcon accentColor={KZStyleIconInkPrimary} />
        </View>
        <View style={styles.texts}>
          <KZText numberOfLines={1} testID={`label-commcent-title-${index}`}>
            {article.bannerTitle}
          </KZText>
          <KZText
            variant="paragraphSmall"
            numberOfLines={1}
            style={styles.description}
            testID={`label-commcent-description-${index}`}
          >
            {bannerDescription}
          </KZText>
        </View>
        <ChevronRightIcon width={16} height={16} accentColor={KZStyleIconInkPrimary} />
      </View>
    </ZNKTouchableWrapper>
  );
});

const { KZSize, KZTypography } = KZPrimitives;
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: KZSize.md,
    paddingVertical: KZSize.sm,
    paddingHorizontal: KZSize.lg,
    backgroundColor: '#FEE050',
  },
  texts: { flex: 1 },
  // Keeps its line until the text has come, so that the page below doesn't move.
  description: { minHeight: KZTypography.paragraphSmall.lineHeight },
});
