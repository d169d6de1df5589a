import { memo, useLayoutEffect } from 'react';
import { Animated, FlatList, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useCardCarousel } from '@/cx/contactUs/useCardCarousel';
import { restAtCards } from '@/kits/common/scroll/restAtCards';
import { KZPrimitives, useKZTheme } from '@/kits/kz';
import { ComcentArticleModal } from './ComcentArticleModal';
import type { CommunicationArticle } from './communicationCenterService';
import { useComcentBannerSlider } from './useComcentBannerSlider';
import type { ComcentTrackerOptions } from './useComcentBannerTracker';
import { type BookingWithProduct, useTDMComcentData } from './useTDMComcentData';

interface ComcentBannerSliderProps extends ComcentTrackerOptions {
  /** The bookings that the page knows; without them the customer's last ones are asked for. */
  transactionList?: readonly BookingWithProduct[];
  isBackgroundColorTransparent?: boolean;
  /** Of the row of dots, unless it is transparent. */
  flatListBackgroundColor?: string;
  /** Called before the strip is first seen, and before it goes. */
  onShownChange?: (isShown: boolean) => void;
}

const { KZBrand, KZOpacity, KZRadius, KZSize } = KZPrimitives;

const NO_ARTICLES: CommunicationArticle[] = [];

/** Tells customers who have booked a flight of disruptions, one after the other. */
export const ComcentBannerSlider = memo(function ComcentBannerSlider({
  navigation,
  customerInfo,
  transactionList,
  isBackgroundColorTransparent = false,
  flatListBackgroundColor = KZBrand.primary,
  onShownChange,
}: ComcentBannerSliderProps) {
  const { width } = useWindowDimensions();
  const { data, isError } = useTDMComcentData({ transactionList });
  const articles = data?.articleList ?? NO_ARTICLES;
  const carousel = useCardCarousel();
  const slider = useComcentBannerSlider({
    ...carousel,
    comcentArticleList: articles,
    navigation,
    customerInfo,
  });
  const { KZStyleIconInkHighlightYellow } = useKZTheme().KZComponents;
  const isShown = !isError && articles.length > 0;
  useLayoutEffect(() => onShownChange?.(isShown), [isShown, onShownChange]);
  if (!isShown) return null;

  const letAdvance = () => {
    slider.touchActive.current = false;
  };
  return (
    <>
      <View
        testID="frame-commcent-banner-slider"
        style={styles.strip}
        onTouchStart={() => {
          slider.touchActive.current = true;
        }}
        onTouchEnd={letAdvance}
        onTouchCancel={letAdvance}
      >
        <FlatList
          {...restAtCards(width, 0)}
          ref={carousel.flatListRef}
          data={articles}
          renderItem={slider.renderItem}
          keyExtractor={slider.extractKey}
          getItemLayout={(_, index) => ({ length: width, offset: index * width, index })}
          decelerationRate="normal"
          windowSize={10}
          maxToRenderPerBatch={10}
          viewabilityConfig={carousel.viewConfigRef.current}
          onViewableItemsChanged={carousel.handleUpdateViewableItem}
        />
      </View>
      <View
        testID="frame-indicator-container"
        style={[
          styles.dots,
          {
            width,
            backgroundColor: isBackgroundColorTransparent ? 'transparent' : flatListBackgroundColor,
          },
        ]}
      >
        {articles.length > 1 &&
          slider.animatedValues.map((value, index) => (
            <Animated.View
              // biome-ignore lint/suspicious/noArrayIndexKey: a dot is nothing but its place in the row
              key={index}
              testID={`frame-indicator-${index}`}
              style={[
                styles.dot,
                {
                  width: value.interpolate({ inputRange, outputRange: [KZSize.sm, KZSize.xl] }),
                  opacity: value.interpolate({ inputRange, outputRange: [KZOpacity.washed, 1] }),
                  backgroundColor: KZStyleIconInkHighlightYellow,
                },
              ]}
            />
          ))}
      </View>
      <ComcentArticleModal
        isVisible={slider.showPopup}
        articleData={slider.selectedArticle}
        navigation={navigation}
        customerInfo={customerInfo}
        handleToggleTray={() => slider.setShowPopup(false)}
      />
    </>
  );
});

const inputRange = [0, 1];

const styles = StyleSheet.create({
  strip: { backgroundColor: '#FEE050' },
  dots: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: KZSize.xs,
    height: KZSize.md,
  },
  dot: { height: KZSize.sm, borderRadius: KZRadius.rounded },
});
