import { useCallback, useRef, useState } from 'react';
import type { FlatList, ViewabilityConfig, ViewToken } from 'react-native';

const viewConfig: ViewabilityConfig = {
  waitForInteraction: true,
  itemVisiblePercentThreshold: 60,
};

/** Knows which card of a row is in view. The row's list also takes `restAtCards`. */
export function useCardCarousel() {
  const [viewableItem, setViewableItem] = useState<number | undefined>(0);
  const flatListRef = useRef<FlatList>(null);
  const viewConfigRef = useRef(viewConfig);

  const handleUpdateViewableItem = useCallback(({ changed }: { changed: ViewToken[] }) => {
    const entered = changed.find(({ isViewable }) => isViewable);
    // Halfway between two cards there is none in view, and the one that was left stays the last.
    if (entered || changed.length === 0) setViewableItem(entered?.index ?? undefined);
  }, []);
  const handleGotoFirstItem = useCallback(() => {
    const goBack = () => flatListRef.current?.scrollToOffset({ offset: 0 });
    goBack();
    // A browser keeps to the card at which the row has come to rest, also when others come before it.
    requestAnimationFrame(goBack);
  }, []);
  return {
    viewableItem,
    setViewableItem,
    flatListRef,
    viewConfigRef,
    handleUpdateViewableItem,
    handleGotoFirstItem,
  };
}
