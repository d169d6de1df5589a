import { memo } from 'react';
import { FlatList, StyleSheet, useWindowDimensions, View } from 'react-native';
import { restAtCards } from '@/kits/common/scroll/restAtCards';
import { appResources } from '@/kits/znk/theme/appResources';
import { MerchandisingSectionHeader } from '@/merchandising/vacation/MerchandisingSectionHeader';
import { getHeightFromRatio } from '@/merchandising/widgets/AspectRatioView';
import { type CountdownProps, withCountdownTimer } from '@/shared/countdown/withCountdownTimer';
import { flatListKeyExtractor } from '@/shared/forms/flatListKeyExtractor';
import { CdnImage } from '@/shared/images/CdnImage';
import type { MerchSectionProps } from './MerchSectionProps';
import { ModalCarouselItem } from './ModalCarouselItem';
import { useItemModal } from './useItemModal';

/** Around and between the cards. */
export const itemMargin = { inside: 12, outside: 16 };

/** How many cards stand side by side unless the section says so. */
const VISIBLE_ITEMS = 2.2;

function getCardWidth(screenWidth: number, visibleItems: number | string | undefined) {
  const count = Number(visibleItems) || VISIBLE_ITEMS;
  const margins = 2 * itemMargin.outside + itemMargin.inside * (Math.ceil(count) - 1);
  return (screenWidth - margins) / count;
}

type CarouselProps = MerchSectionProps & Pick<CountdownProps, 'expired'>;

/** Picture cards in a row, each of which opens over the page. */
export const ModalCarousel = withCountdownTimer(
  ({
    sectionData,
    sectionIndex,
    onItemPress,
    onSectionTitlePress,
    expired,
  }: MerchSectionProps & CountdownProps) => (
    <Carousel
      sectionData={sectionData}
      sectionIndex={sectionIndex}
      onItemPress={onItemPress}
      onSectionTitlePress={onSectionTitlePress}
      expired={expired}
    />
  ),
);

/** Only the end of the countdown changes it, not each second. */
const Carousel = memo(function Carousel({ expired, ...section }: CarouselProps) {
  const { openItem, modal } = useItemModal(section);
  const { sectionData, sectionIndex, onSectionTitlePress } = section;
  const { visibleItems, ratio, backgroundImage } = sectionData.style?.properties ?? {};
  const width = getCardWidth(useWindowDimensions().width, visibleItems);
  const pictureHeight = getHeightFromRatio(width, ratio ?? '');
  return (
    <View style={styles.section}>
      {backgroundImage ? (
        <CdnImage
          source={{ uri: backgroundImage }}
          resizeMode="cover"
          tintColor={expired ? color.uiLightStain : undefined}
          style={styles.background}
        />
      ) : null}
      <MerchandisingSectionHeader
        sectionData={sectionData}
        sectionIndex={sectionIndex}
        onSectionTitlePress={onSectionTitlePress}
        containerStyle={styles.header}
      />
      <FlatList
        {...restAtCards(width + itemMargin.inside, itemMargin.outside)}
        data={sectionData.items}
        keyExtractor={flatListKeyExtractor}
        initialNumToRender={3}
        renderItem={({ item, index }) => (
          <ModalCarouselItem
            item={item}
            parentExpired={expired}
            width={width}
            pictureHeight={pictureHeight}
            onPress={() => openItem(item, index)}
          />
        )}
        contentContainerStyle={styles.cards}
      />
      {modal}
    </View>
  );
});

const { color, spacing } = appResources;

const styles = StyleSheet.create({
  section: { paddingBottom: spacing.xl, backgroundColor: color.uiLightPrimary },
  background: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  header: { marginBottom: -12 },
  cards: { paddingTop: spacing.m, paddingLeft: itemMargin.outside, paddingRight: spacing.xxs },
});
