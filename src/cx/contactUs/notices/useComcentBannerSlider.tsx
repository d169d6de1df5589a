import { type RefObject, useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { Animated, type FlatList, type ListRenderItemInfo } from 'react-native';
import { moveDots } from '@/cx/contactUs/moveDots';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { useLatest } from '@/platform/useLatest';
import { ComcentBannerItem } from './ComcentBannerItem';
import type { CommunicationArticle } from './communicationCenterService';
import { type ComcentTrackerOptions, useComcentBannerTracker } from './useComcentBannerTracker';

const ADVANCE_INTERVAL = 10000;

interface ComcentBannerSliderOptions extends ComcentTrackerOptions {
  comcentArticleList: CommunicationArticle[];
  /** The place of the banner in view. */
  viewableItem?: number;
  setViewableItem: (index: number) => void;
  flatListRef: RefObject<FlatList | null>;
}

/** Moves the strip of notices on, and knows which notice is open. */
export function useComcentBannerSlider({
  comcentArticleList: articles,
  viewableItem = 0,
  setViewableItem,
  flatListRef,
  ...trackerOptions
}: ComcentBannerSliderOptions) {
  const [selectedArticle, setSelectedArticle] = useState<CommunicationArticle>();
  const [showPopup, setShowPopup] = useState(false);
  const touchActive = useRef(false);
  const { handleTrackClickComcentBanner } = useComcentBannerTracker(trackerOptions);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new banner in view moves these values.
  const animatedValues = useMemo(
    () => articles.map((_, index) => new Animated.Value(index === viewableItem ? 1 : 0)),
    [articles],
  );
  useEffect(() => moveDots(animatedValues, viewableItem), [animatedValues, viewableItem]);

  // No effect event: in a memoised component, as the strip is, those keep to the first drawing.
  const advance = useLatest(() => {
    if (touchActive.current || articles.length < 2) return;
    const next = viewableItem >= articles.length - 1 ? 0 : viewableItem + 1;
    setViewableItem(next);
    flatListRef.current?.scrollToOffset({ offset: next * ZNKUtil.getScreenWidth() });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each banner has its full time.
  useEffect(() => {
    const timer = setInterval(() => advance.current(), ADVANCE_INTERVAL);
    return () => clearInterval(timer);
  }, [articles, viewableItem]);

  const handleClickBanner = useCallback(
    (article: CommunicationArticle) => {
      setShowPopup(true);
      setSelectedArticle(article);
      handleTrackClickComcentBanner(article);
    },
    [handleTrackClickComcentBanner],
  );
  const renderItem = useCallback(
    ({ item, index }: ListRenderItemInfo<CommunicationArticle>) => (
      <ComcentBannerItem {...item} index={index} handleClickBanner={handleClickBanner} />
    ),
    [handleClickBanner],
  );

  return {
    selectedArticle,
    animatedValues,
    renderItem,
    extractKey,
    touchActive,
    showPopup,
    setShowPopup,
  };
}

const extractKey = ({ articleTitle }: CommunicationArticle, index: number) =>
  `key_${articleTitle}_${index}`;
